/*
 * Fills the place of missing rows in one of three ways: placeholders while loading, the caller's
 * children once a list of ids is stored, or nothing at all.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { selectTransactionIds } from './rows';
import { selectIsPendingTransactions } from './selectors';
import { WalletTransactionItem } from './WalletTransactionItem';

interface NoTransactionsProps {
  cardId: string;
  /** Shown if there are no transactions. */
  children: ReactNode;
}

/** Shown instead of an empty list. Says whether the transactions are loading or don't exist. */
export function NoTransactions({ cardId, children }: NoTransactionsProps) {
  const isPending = useParametricSelector(selectIsPendingTransactions, cardId);
  // An empty list of ids counts as loaded, a missing one doesn't. After a failed first load,
  // nothing here claims that there are no transactions.
  const hasLoaded = useParametricSelector(selectTransactionIds, cardId) !== undefined;
  // Comes before the check of the ids, so reloading an empty list shows placeholders again instead
  // of the children.
  if (isPending) {
    return (
      <>
        <WalletTransactionItem cardId={cardId} />
        <WalletTransactionItem cardId={cardId} />
        <WalletTransactionItem cardId={cardId} />
      </>
    );
  }
  return hasLoaded && children;
}

export const NoneFound = () => (
  <Text maxFontSizeMultiplier={1.5} style={styles.text}>
    No Transactions Found
  </Text>
);

const styles = StyleSheet.create({
  text: {
    ...HeadingTextStyles.title5,
    padding: Spacing.X6,
    color: Colors.GRAY_700,
    textAlign: 'center',
  },
});
