/*
 * Lists what is scheduled for a card: the AutoPay row first, then the upcoming payments. Two facts
 * from the store decide what is drawn, namely whether there are payments and whether the outcome
 * of a request is still in doubt. A press on a row records an event and opens the details page for
 * the card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { formatToLongDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { useParams } from '@/ui/screens/useParams';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { walletViewPaymentDetailsEvent } from '../events';
import { selectPaymentIsInDoubt } from '../operations';
import { selectHasScheduledPayments, selectPendingPaymentItems } from '../selectors';
import { LoadedPayments } from './LoadedPayments';
import { NoScheduledPayments } from './NoScheduledPayments';
import { ScheduledRow } from './ScheduledRow';
import { WalletAutoPayItem } from './WalletAutoPayItem';

declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletStackScreens.WALLET_SCHEDULED_PAYMENTS]: { cardId: string };
  }
}

const IN_DOUBT = 'We could not confirm your payment yet. We’ll keep checking.';

/** The scheduled payments of a card. They are loaded when the card's page opens. */
export function WalletScheduledPaymentsScreen() {
  const { cardId } = useParams<typeof WalletStackScreens.WALLET_SCHEDULED_PAYMENTS>();
  const hasPayments = useParametricSelector(selectHasScheduledPayments, cardId);
  const isInDoubt = useParametricSelector(selectPaymentIsInDoubt, cardId);
  // The two flags are independent. Payments in doubt show both the list and the message; no
  // payments but a doubt show the message alone, because "none scheduled" isn't certain yet. Only
  // without payments and without doubt does the empty notice appear.
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Scheduled Payments" />
      <ErrorBox message={isInDoubt ? IN_DOUBT : undefined} />
      <LoadedPayments cardId={cardId}>
        {hasPayments && <Payments cardId={cardId} />}
        {!hasPayments && !isInDoubt && <NoScheduledPayments />}
      </LoadedPayments>
    </View>
  );
}

function Payments({ cardId }: { cardId: string }) {
  const navigation = useNavigation();
  const payments = useParametricSelector(selectPendingPaymentItems, cardId);
  // No payment is passed along, so each of these rows opens the same details page, which looks up
  // the payment by card id. Leaving out isAutoPay selects the payment's details there.
  function open() {
    walletViewPaymentDetailsEvent();
    navigation.navigate(WalletStackScreens.WALLET_PAYMENT_DETAILS, { cardId });
  }
  // AutoPay comes first whatever the dates are, and draws nothing if it is off. Each payment uses
  // its date as the title, and its amount is formatted here, so 35 becomes "$35.00".
  return (
    <SteadyScrollView style={styles.panel}>
      <View style={styles.title}>
        <SectionHeader title="Upcoming" />
      </View>
      <WalletAutoPayItem cardId={cardId} />
      {payments.map(({ amount, date, description }, position) => (
        <ScheduledRow
          amount={FormatUtility.toCurrency(amount)}
          detail={description}
          // biome-ignore lint/suspicious/noArrayIndexKey: two payments can be equal
          key={position}
          onPress={open}
          title={formatToLongDate(date)}
        />
      ))}
    </SteadyScrollView>
  );
}

const styles = StyleSheet.create({
  panel: { backgroundColor: Colors.WHITE },
  title: { paddingVertical: Spacing.X6 },
});
