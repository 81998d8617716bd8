/*
 * Opens a statement from the file saved earlier, or downloads, saves and then opens it. Which
 * dates are being downloaded comes from the store, and a second tap on such a date is ignored,
 * while other dates can still be opened.
 */
import { AuthService } from '@/api/session/AuthService';
import { failureToast } from '@/core/messages/toasts';
import { logNonFatal } from '@/core/reports/crashLogger';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { getCardStatement } from '../accounts/operations';
import { selectIsPendingStatementRowList } from '../accounts/selectors';
import { openSavedStatement, saveAndOpenStatement } from './statementFile';

/**
 * `openStatement` opens a card's statement by date. The first time, it downloads the statement.
 * `fetching` contains the dates of current downloads.
 */
export function useStatementOpener(cardId: string) {
  const dispatch = useAppDispatch();
  const whileOpen = useWhileOpen();
  const fetching = useParametricSelector(selectIsPendingStatementRowList, cardId);
  const onError = whileOpen(() => dispatch(failureToast('Error loading statement')));

  // For errors thrown by the file handling, which are logged as well. A failed or empty download
  // goes straight to `onError`, which just tells the customer.
  function fail(error: unknown) {
    logNonFatal(error, 'openStatement');
    onError();
  }
  async function open(statementDate: string) {
    const statement = { customerId: AuthService.customerId ?? '', cardId, statementDate };
    if (await openSavedStatement(statement)) return;
    const onSuccess = whileOpen((_: string, pdf: string) => {
      // An answer without a document counts as a failure, so no empty file is saved.
      if (pdf) saveAndOpenStatement(statement, pdf).catch(fail);
      else onError();
    });
    dispatch(getCardStatement({ payload: { cardId, statementDate }, onSuccess, onError }));
  }
  return {
    fetching,
    openStatement: (statementDate: string) => {
      if (!fetching.includes(statementDate)) open(statementDate).catch(fail);
    },
  };
}
