/*
 * Ends a list with a spinner while a page is loading, and otherwise with the privacy notice, below
 * a button if older transactions remain. The effect runs when the stored pagination details
 * change, so each page that updates them leads to a request for the next one. A request that
 * leaves them unchanged breaks this chain, and then the button is the way to go on.
 */
import { use, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ExternalLinks } from '@/core/config/externalLinks';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { PrivacyNotice } from '@/features/sign-in/notices/PrivacyNotice';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { IsHidden } from '@/ui/screens/useIsShown';
import { Spacing } from '@/ui/theme/spacing';
import { getCardAccountTransactions } from './operations';
import {
  selectHasNextPage,
  selectIsPaginatingTransactions,
  selectPaginationDetails,
  selectTransactionSearchDate,
} from './selectors';

/**
 * The end of a list that needs all transactions of a card. Loads the missing pages one after the
 * other, but none while the wallet is locked. If one fails, the shopper can try again.
 */
export function HistoryEnd({ cardId }: { cardId: string }) {
  const dispatch = useAppDispatch();
  const lastPage = useParametricSelector(selectPaginationDetails, cardId);
  const hasNextPage = useParametricSelector(selectHasNextPage, cardId);
  const isPaginating = useParametricSelector(selectIsPaginatingTransactions, cardId);
  const startDate = useParametricSelector(selectTransactionSearchDate, cardId);

  function readOn() {
    const offset = lastPage?.nextOffset ?? 0;
    // The effect and the button both come through here, so this check is what ends the chain.
    // Without it, a missing `nextOffset` would turn into offset 0 and request the first page
    // again, which starts a new list.
    if (hasNextPage) dispatch(getCardAccountTransactions({ cardId, offset, startDate }));
  }
  const isHidden = use(IsHidden);
  const readOnByItself = useEffectEvent(readOn);
  // Does nothing until the first page has left its pagination details. The effect event reads the
  // current `hasNextPage` and `startDate`, so a change of those alone sends no request.
  useEffect(() => {
    if (lastPage && !isHidden) readOnByItself();
  }, [lastPage, isHidden]);

  if (isPaginating) {
    return (
      <View style={styles.end}>
        <LoadingIndicator />
      </View>
    );
  }
  return (
    <>
      {hasNextPage && (
        <View style={styles.end}>
          <TextButton onPress={readOn} title="Show older transactions" />
        </View>
      )}
      <PrivacyNotice linkingUrl={ExternalLinks.bankPrivacyNotice} />
    </>
  );
}

const styles = StyleSheet.create({ end: { alignItems: 'center', padding: Spacing.X6 } });
