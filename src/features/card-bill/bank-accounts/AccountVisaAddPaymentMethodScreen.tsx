import { View } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useClose } from '@/ui/screens/useClose';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { LayoutStyles } from '@/ui/theme/spacing';
import { useClearedErrors } from '../paying/useClearedErrors';
import { AddBankPaymentMethodForm } from './AddBankPaymentMethodForm';

export function AccountVisaAddPaymentMethodScreen() {
  const close = useClose();
  useClearedErrors();
  usePreventScreenCapture();
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader backText="Cancel" title="Add Payment Method" />
      <AddBankPaymentMethodForm onSuccess={close} screen="account" />
    </View>
  );
}
