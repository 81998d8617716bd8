import type { RootState } from '@/core/store/state';
import {
  selectIsPendingCardAccount,
  selectIsPendingCardAccountDetails,
} from './accounts/selectors';
import { selectCardAccountRewardsIsPending } from './rewards/selectors';
import { selectIsPendingTransactions } from './transactions/selectors';

/** Whether any data for a card's summary is still loading. */
export const selectIsPendingSummary = (state: RootState, cardId: string): boolean =>
  !cardId ||
  selectIsPendingCardAccount(state) ||
  selectIsPendingTransactions(state, cardId) ||
  selectCardAccountRewardsIsPending(state, cardId) ||
  selectIsPendingCardAccountDetails(state, cardId);
