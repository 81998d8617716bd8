import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getCardAccountTransactions } from './operations';
import { selectTransactionIds } from './rows';
import { selectIsPendingTransactions, selectTransactionSearchDate } from './selectors';
import { WalletTransactionItem } from './WalletTransactionItem';

interface NoTransactionsProps {
  cardId: string;
  /** Shown if there are no transactions. */
  children: ReactNode;
}

/**
 * Shown instead of an empty list. Says whether the transactions are loading, failed to load, or
 * don't exist.
 */
export function NoTransactions({ cardId, children }: NoTransactionsProps) {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingTransactions, cardId);
  const hasLoaded = useParametricSelector(selectTransactionIds, cardId) !== undefined;
  const startDate = useParametricSelector(selectTransactionSearchDate, cardId);
  if (isPending) {
    return (
      <>
        <WalletTransactionItem cardId={cardId} />
        <WalletTransactionItem cardId={cardId} />
        <WalletTransactionItem cardId={cardId} />
      </>
    );
  }
  if (hasLoaded) return children;
  return (
    <ErrorBox
      message="Your transactions didn’t load."
      onPress={() => dispatch(getCardAccountTransactions({ cardId, startDate }))}
    />
  );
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
