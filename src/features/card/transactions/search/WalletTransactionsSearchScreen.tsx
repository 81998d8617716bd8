/*
 * Shows a card's transaction list with a text search in the header and a date search in a sheet.
 * The two filters work differently: the text is local state and narrows the rows that are already
 * in the store, while the date is kept in the store and makes the bank send another list. The
 * sheet therefore needs no callback for its result, because this screen reads the new date and
 * rows from the store. When the screen goes away, the date filter is removed again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '@/core/dates/format';
import { isToday } from '@/core/dates/today';
import { useToday } from '@/core/dates/useToday';
import { FeatureFlag } from '@/core/remote-config/flags';
import type { WalletStackScreens } from '@/core/routes';
import { useParametricSelector } from '@/core/store/hooks';
import { isIOS } from '@/platform/os';
import { IconButton } from '@/ui/buttons/IconButton';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { Icons } from '@/ui/icons/Icons';
import { useParams } from '@/ui/screens/useParams';
import { usePreventScreenCapture } from '@/ui/screens/usePreventScreenCapture';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HistoryEnd } from '../HistoryEnd';
import { ListTitle } from '../ListTitle';
import { selectSearchableTransactionsByMonth } from '../rows';
import { selectTransactionSearchDate } from '../selectors';
import { TransactionList } from '../TransactionList';
import { useWholeHistoryAfterwards } from './useWholeHistoryAfterwards';
import { WalletSearchBar } from './WalletSearchBar';
import { WalletTransactionDateSearch } from './WalletTransactionDateSearch';

/**
 * Adds this route's parameters to the shared RouteParams type, so that useParams below can check
 * them by the screen's name.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [WalletStackScreens.WALLET_TRANSACTIONS_SEARCH]: {
      cardId: string;
      keyboardFocus?: boolean;
    };
  }
}

/** Searches all transactions of a card by text and date. */
export function WalletTransactionsSearchScreen() {
  // Pages that leave out keyboardFocus open the search without moving the focus to the field.
  const { cardId, keyboardFocus = false } =
    useParams<typeof WalletStackScreens.WALLET_TRANSACTIONS_SEARCH>();
  // Receives the text only after the search bar's pause, on submit or on clear, so the rows aren't
  // selected again for each typed letter.
  const [searchQuery, setSearchQuery] = useState('');
  const { showSheet, openSheet, closeSheet } = useSheet();
  const rows = useParametricSelector(selectSearchableTransactionsByMonth, { cardId, searchQuery });
  const today = useToday();
  // Is '' without a date filter. The title names the date only when there is one and it isn't
  // today: '2024-06-02' gives "Transactions from June 2, 2024" on a later day, while '' and
  // today's date both give "Transaction History".
  const since = useParametricSelector(selectTransactionSearchDate, cardId);
  usePreventScreenCapture();
  // Must stay in this component and not in the date sheet: its cleanup runs on unmount, and the
  // sheet unmounts as soon as a date has been applied.
  useWholeHistoryAfterwards(cardId);

  return (
    <>
      <GlobalHeader
        backgroundColor={Colors.WHITE}
        overrideHeight={isIOS() ? 120 : 70}
        renderRight={() => (
          <View style={styles.search}>
            <View style={styles.text}>
              <FeatureFlag flagId="walletTransactionSearchEnabled">
                <WalletSearchBar
                  keyboardFocus={keyboardFocus}
                  searchQuery={searchQuery}
                  setSearchQuery={setSearchQuery}
                />
              </FeatureFlag>
            </View>
            <IconButton label="Search Transactions by date" onPress={openSheet}>
              <Icons.Calendar color={Colors.BRAND_PRIMARY} />
            </IconButton>
          </View>
        )}
      />
      <TransactionList
        cardId={cardId}
        footer={<HistoryEnd cardId={cardId} />}
        rows={rows}
        title={
          <ListTitle
            title={
              since && !isToday(since, today)
                ? `Transactions from ${getFormattedDate(since, 'MMMM D, YYYY')}`
                : 'Transaction History'
            }
          />
        }
        topButton="from below"
      />
      {showSheet && (
        <BottomSheet
          spokenTitle="Search by date"
          onClose={closeSheet}
          renderComponent={(close) => (
            <WalletTransactionDateSearch cardId={cardId} requestClose={close} />
          )}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  search: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  text: { flex: 1 },
});
