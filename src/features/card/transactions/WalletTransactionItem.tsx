/*
 * Draws one row of a transaction list and opens the details when it is pressed. The row gets only
 * ids and selects its own transaction, so the lists can pass plain ids around. If there is no
 * transaction, the same layout is drawn with blank texts and can't be pressed, which is how
 * `NoTransactions` uses it while loading.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { WalletStackScreens } from '@/core/routes';
import { useParametricSelector, useSelectorFactory } from '@/core/store/hooks';
import { Pressable } from '@/platform/Pressable';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { walletViewTransactionsDetailsEvent } from './events';
import { createSelectTransaction, selectIsPendingSummary, type TransactionKey } from './selectors';
import { TransactionAmount } from './TransactionAmount';
import { isPending } from './transaction';

/** A transaction that opens its details. Without an id, it is a placeholder. */
export function WalletTransactionItem({ cardId, transactionId }: TransactionKey) {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const transaction = useSelectorFactory(createSelectTransaction, { cardId, transactionId });
  // While the card's summary is pending, the row is both disabled and shaded. A placeholder is
  // disabled too, but keeps its white background.
  const isDisabled = useParametricSelector(selectIsPendingSummary, cardId);

  function open() {
    // Must come first: if the lock refuses, for instance on a quick second press, the press is
    // neither logged nor opens another screen.
    if (!navigateLock()) return;
    walletViewTransactionsDetailsEvent();
    navigation.navigate(WalletStackScreens.WALLET_TRANSACTION_DETAILS, { cardId, transactionId });
  }
  // The status is shown only for pending transactions. Others get a blank in its place, which
  // keeps the line and so the height of the row. `TransactionList` estimates the same height for
  // all transactions.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isDisabled || !transaction}
      onPress={open}
      style={({ pressed }) => [styles.row, (pressed || isDisabled) && styles.shaded]}
    >
      <View style={styles.left}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.description}>
          {transaction?.description}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.date}>
          {transaction?.date}
        </Text>
      </View>
      <View style={styles.right}>
        <TransactionAmount amount={transaction?.amount ?? ' '} type={transaction?.creditOrDebit} />
        <Text maxFontSizeMultiplier={1.5} style={styles.status}>
          {transaction && isPending(transaction) ? transaction.status : ' '}
        </Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
  shaded: { backgroundColor: Colors.GRAY_50 },
  left: { flex: 1 },
  right: { alignItems: 'flex-end' },
  description: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  date: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  status: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
});
