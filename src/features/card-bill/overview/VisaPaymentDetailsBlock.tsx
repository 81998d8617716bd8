/*
 * Draws the bill section of one card: a message if something is in doubt, pending transactions,
 * the due date, minimum and AutoPay state, then buttons and links. Its main inputs are the reads
 * of the scheduled payments and the AutoPay settings. Parts that need one read wait only for that
 * one, so the bill can be paid while AutoPay is still loading or has failed. The smaller
 * components select their own data from the store by card id.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { WalletStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { walletViewStatementsEvent } from '@/features/card/accounts/events';
import { getCardAccountDetails, getCardStatementsList } from '@/features/card/accounts/operations';
import {
  selectCardAccountDetails,
  selectMinimumDueAmount,
} from '@/features/card/accounts/selectors';
import {
  selectPendingTransactionsCount,
  selectTransactionIds,
} from '@/features/card/transactions/rows';
import { DEFAULT_BUTTON_HEIGHT } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { PLAIN_ROW_HEIGHT, TappableRow } from '@/ui/controls/TappableRow';
import { Tooltip } from '@/ui/controls/Tooltip';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { Loaded } from '@/ui/screens/Loaded';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { markOf } from '../auto-pay/marks';
import { selectPaymentIsInDoubt } from '../operations';
import { PAYMENT_IN_DOUBT } from '../paying/payOnce';
import { failureOf, useScheduledPaymentReads } from '../scheduled/useScheduledPaymentReads';
import {
  selectAutomaticPaymentConfig,
  selectAutoPaymentWarningMessage,
  selectHasAutoPay,
  selectPendingPaymentsCount,
} from '../selectors';
import { WalletMakeAPaymentButton } from './WalletMakeAPaymentButton';
import { WalletSetupAutoPayButton } from './WalletSetupAutoPayButton';

/** The due date and minimum payment, with buttons to pay and links to the related pages. */
export function VisaPaymentDetailsBlock({ cardId }: { cardId: string }) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { paymentDueDate } = useParametricSelector(selectCardAccountDetails, cardId);
  const minimumDue = useParametricSelector(selectMinimumDueAmount, cardId);
  const warning = useParametricSelector(selectAutoPaymentWarningMessage, cardId);
  // This is a count, not a list. It appears only in the title of the link to the scheduled
  // payments.
  const scheduledPayments = useParametricSelector(selectPendingPaymentsCount, cardId);
  // Concerns the last new payment of this card, whereas the doubt below comes from the reads.
  const isInDoubt = useParametricSelector(selectPaymentIsInDoubt, cardId);
  const reads = useScheduledPaymentReads(cardId);
  // The order matters: the scheduled payments come first and AutoPay second. The whole list is
  // kept too, for the checks that cover both.
  const [payments, autoPay] = reads;
  // The read of the card details stays out of the list above, so its state affects neither the
  // doubt message nor isKnown.
  useRefreshWhenShown([useRead(getCardAccountDetails, cardId)]);
  // One read that may change is enough for this message. The ErrorBox has room for one message,
  // and a payment in doubt takes precedence over this one.
  const doubt = reads.some((read) => read.mayChange) ? UIMessages.IN_DOUBT : undefined;
  // Needed where both reads count. With two scheduled payments the link says "Scheduled Payments
  // (2)", but it has no number while a read is unknown or a payment is in doubt, because the count
  // could be wrong.
  const isKnown = reads.every((read) => read.isKnown);
  const hasStatements = useFeatureFlag('pdfStatementsEnabled');

  // The list starts to load and the screen opens at once, so the statements screen has to handle a
  // list that hasn't arrived yet.
  function openStatements() {
    walletViewStatementsEvent();
    dispatch(getCardStatementsList(cardId));
    navigation.navigate(WalletStackScreens.WALLET_STATEMENTS_LIST, { cardId });
  }
  // While AutoPay is unknown, its column shows the loading text. The empty text appears only if
  // the read has failed and isn't running again, so a retry brings the loading text back. The
  // payment button stands outside Loaded and needs only the payments, while the setup button is
  // inside it and waits for AutoPay.
  return (
    <View style={styles.block}>
      <ErrorBox message={isInDoubt ? PAYMENT_IN_DOUBT : doubt} />
      <PendingTransactions cardId={cardId} />
      <View style={styles.columns}>
        <Column label="Payment Due">{paymentDueDate}</Column>
        <Column label="Minimum Due">{minimumDue}</Column>
        <View style={styles.column}>
          <View style={styles.labelLine}>
            <Text maxFontSizeMultiplier={1.25} style={styles.label}>
              AutoPay
            </Text>
            {warning !== '' && <Tooltip icon="info" size={16} text={warning} />}
          </View>
          {autoPay.isKnown ? (
            <AutoPayMark cardId={cardId} />
          ) : (
            <Text maxFontSizeMultiplier={1.25} style={styles.value}>
              {autoPay.hasFailed && !autoPay.isPending
                ? UIMessages.EMPTY_TEXT
                : UIMessages.LOADING_TEXT}
            </Text>
          )}
        </View>
      </View>
      <View style={[styles.buttons, !isKnown && styles.roomForButtons]}>
        {payments.isKnown && <WalletMakeAPaymentButton cardId={cardId} />}
        <Loaded failure={failureOf(reads)} isHeld={payments.isKnown} reads={reads}>
          {autoPay.isKnown && <SetupAutoPay cardId={cardId} />}
        </Loaded>
      </View>
      <PageRow
        onPress={() =>
          navigation.navigate(WalletStackScreens.WALLET_SCHEDULED_PAYMENTS, { cardId })
        }
        title={
          isKnown && !isInDoubt ? `Scheduled Payments (${scheduledPayments})` : 'Scheduled Payments'
        }
      />
      {hasStatements && <PageRow onPress={openStatements} title="View Statements" />}
    </View>
  );
}

function PendingTransactions({ cardId }: { cardId: string }) {
  const navigation = useNavigation();
  // Undefined means that the transactions haven't loaded. An empty list counts as loaded, so a
  // card without transactions doesn't keep an empty space.
  const hasLoaded = useParametricSelector(selectTransactionIds, cardId) !== undefined;
  const count = useParametricSelector(selectPendingTransactionsCount, cardId);

  const open = () =>
    navigation.navigate(WalletStackScreens.WALLET_PENDING_TRANSACTIONS, { cardId });
  // Until the transactions load, the height of one row is kept free. After that the row is drawn
  // only for a count above 0, so a count of 3 gives "Pending Transactions (3)" and 0 gives no row.
  return (
    <KeptRoom awaited={!hasLoaded && PLAIN_ROW_HEIGHT}>
      {count > 0 && <PageRow onPress={open} title={`Pending Transactions (${count})`} />}
    </KeptRoom>
  );
}

const PageRow = (row: { title: string; onPress: () => void }) => (
  <TappableRow {...row} iconName={null} />
);

/**
 * Large system fonts enlarge the text by at most 1.25 times, because three columns share one line.
 * The AutoPay column repeats this layout by hand, since its label can have a tooltip and its value
 * needn't be text.
 */
const Column = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.column}>
    <Text maxFontSizeMultiplier={1.25} style={styles.label}>
      {label}
    </Text>
    <Text maxFontSizeMultiplier={1.25} style={styles.value}>
      {children}
    </Text>
  </View>
);

/**
 * Drawn only once the AutoPay read is known. Otherwise OFF could appear for a card whose settings
 * simply haven't loaded.
 */
function AutoPayMark({ cardId }: { cardId: string }) {
  const { status } = useParametricSelector(selectAutomaticPaymentConfig, cardId);
  // This hook is called on every render, before either return, so the order of hooks stays the
  // same.
  if (useParametricSelector(selectHasAutoPay, cardId)) return markOf(status);
  return (
    <Text maxFontSizeMultiplier={1.25} style={styles.off}>
      OFF
    </Text>
  );
}

/**
 * The parent draws this only when AutoPay is known, so a missing AutoPay here isn't just one that
 * hasn't loaded. Both hooks run before the check, and a false result draws nothing.
 */
function SetupAutoPay({ cardId }: { cardId: string }) {
  const hasAutoPay = useParametricSelector(selectHasAutoPay, cardId);
  const isEnabled = useFeatureFlag('autopaySetUpEnabled');
  return isEnabled && !hasAutoPay && <WalletSetupAutoPayButton cardId={cardId} />;
}

/**
 * The minimum height in roomForButtons includes padding, so it adds up two buttons, the gap
 * between them and the padding below. It has to follow any change to the gap or bottom padding of
 * the buttons style.
 */
const styles = StyleSheet.create({
  block: { gap: 1 },
  columns: { flexDirection: 'row', paddingHorizontal: Spacing.GUTTER, paddingVertical: Spacing.X4 },
  column: { flex: 1, alignItems: 'center', gap: Spacing.X1 },
  labelLine: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  label: { ...BodyTextStyles.small, color: Colors.GRAY_700, textAlign: 'center' },
  value: HeadingTextStyles.title4,
  off: { ...HeadingTextStyles.title4, color: Colors.GRAY_700 },
  buttons: { gap: Spacing.X2, paddingHorizontal: Spacing.GUTTER, paddingBottom: Spacing.X4 },
  /** Reserves space for the buttons, so that the rows below don't move when they appear. */
  roomForButtons: { minHeight: 2 * DEFAULT_BUTTON_HEIGHT + Spacing.X2 + Spacing.X4 },
});
