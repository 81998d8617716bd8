import { View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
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
      <PageHeader
        backText="Cancel"
        onGoBackFunction={() => dispatch(clearBankPaymentErrors())}
        title="Add Payment Method"
      />
      <AddBankPaymentMethodForm onSuccess={close} screen="account" />
    </View>
  );
}
