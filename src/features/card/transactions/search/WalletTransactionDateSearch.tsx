/*
 * Lets the shopper pick a start date on a calendar and asks the store for the card's transactions
 * from that day on. The chosen day stays local until the search button is pressed, and the request
 * then goes through the same function as "Reset", which sends no date. The sheet closes itself
 * after the request, and the list behind it reads the new result from the store.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayAsSent } from '@/core/dates/format';
import { toPhoneDate } from '@/core/dates/read';
import { useToday } from '@/core/dates/useToday';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Calendar } from '@/ui/inputs/Calendar';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Spacing } from '@/ui/theme/spacing';
import { walletSearchTransactionsByDateEvent } from '../events';
import { ListTitle } from '../ListTitle';
import { getCardAccountTransactions } from '../operations';
import { selectIsPendingTransactions, selectTransactionSearchDate } from '../selectors';

interface WalletTransactionDateSearchProps {
  cardId: string;
  requestClose: () => void;
}

/** Filters the transactions by start date, or removes the filter. */
export function WalletTransactionDateSearch({
  cardId,
  requestClose,
}: WalletTransactionDateSearchProps) {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingTransactions, cardId);
  const searchDate = useParametricSelector(selectTransactionSearchDate, cardId);
  const today = useToday();
  // The stored date only sets the calendar's first value. Later changes to it, such as the one a
  // new request makes, don't move the calendar.
  const [chosenDate, setChosenDate] = useState(searchDate ? toPhoneDate(searchDate) : today);

  async function search(startDate?: string) {
    walletSearchTransactionsByDateEvent(startDate);
    // Waiting here keeps the sheet open, with the button's spinner, until the request has ended.
    // Without a start date the slice stores '', which means no filter.
    await dispatch(getCardAccountTransactions({ cardId, startDate }));
    requestClose();
  }
  return (
    <SheetBody style={styles.sheet}>
      <ListTitle title="Search By Date">
        <TextButton onPress={() => search()} title="Reset" />
      </ListTitle>
      <Calendar date={chosenDate} maximumDate={today} onChange={setChosenDate} />
      <GlobalButton
        isLoading={isPending}
        onPress={() => search(dayAsSent(chosenDate))}
        renderIcon={buttonSpinner(isPending)}
        title="search"
        variant="secondary"
      />
    </SheetBody>
  );
}

const styles = StyleSheet.create({ sheet: { paddingHorizontal: Spacing.GUTTER } });
