/*
 * Shows the details page that the scheduled payment and AutoPay have in common, and lets the
 * `isAutoPay` parameter choose between them. The content waits inside LoadedPayments, while the
 * errors of both kinds of cancellation stand above it. Card id is what ties the parts together:
 * errors, loading and details are all looked up by it.
 */
import { StyleSheet, View } from 'react-native';
import type { WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { useClearedErrors } from '../paying/useClearedErrors';
import { selectAutoPaymentError, selectCancelPendingPaymentError } from '../selectors';
import { AutoPayDetails } from './AutoPayDetails';
import { LoadedPayments } from './LoadedPayments';
import { PaymentDetails } from './PaymentDetails';

declare module '@/core/routeParams' {
  // `isAutoPay` may be left out, which means the scheduled payment. The AutoPay row passes true,
  // and the rows of payments pass only the card.
  interface RouteParams {
    [WalletStackScreens.WALLET_PAYMENT_DETAILS]: {
      cardId: string;
      isAutoPay?: boolean;
    };
  }
}

/** Details of the scheduled payment or of AutoPay. */
export function WalletPaymentDetailsScreen() {
  const { cardId, isAutoPay } = useParams<typeof WalletStackScreens.WALLET_PAYMENT_DETAILS>();
  useClearedErrors();
  // The errors are selected by card id, so a failed cancellation for one card doesn't appear on
  // the page of another.
  return (
    <View style={styles.page}>
      <PageHeader title="Payment Details" />
      <ErrorBox message={useParametricSelector(selectCancelPendingPaymentError, cardId)} />
      <ErrorBox message={useParametricSelector(selectAutoPaymentError, cardId)} />
      <LoadedPayments cardId={cardId}>
        <SteadyScrollView contentContainerStyle={styles.content}>
          {isAutoPay ? <AutoPayDetails cardId={cardId} /> : <PaymentDetails cardId={cardId} />}
        </SteadyScrollView>
      </LoadedPayments>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.GRAY_100 },
  content: { flexGrow: 1 },
});
