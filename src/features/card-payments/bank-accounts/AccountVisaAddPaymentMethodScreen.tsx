import { View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { useClose } from '@/ui/screens/useClose';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { LayoutStyles } from '@/ui/theme/spacing';
import { clearBankPaymentErrors } from '../slice';
import { AddBankPaymentMethodForm } from './AddBankPaymentMethodForm';

export function AccountVisaAddPaymentMethodScreen() {
  const dispatch = useAppDispatch();
  const close = useClose();
  usePreventScreenCapture();
  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader
        backText="Cancel"
        onGoBackFunction={() => dispatch(clearBankPaymentErrors())}
        textAlign="center"
        title="Add Payment Method"
        titleStyle="secondary"
      />
      <AddBankPaymentMethodForm onSuccess={close} screen="account" />
    </View>
  );
}
