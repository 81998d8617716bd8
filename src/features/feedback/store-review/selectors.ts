import { selectAccountInfo } from '@/api/account/selectors';
import { selectIsGuest } from '@/api/auth/selectors';
import { isDev } from '@/core/config/buildEnvironment';
import { timeSince } from '@/core/dates/today';
import type { RootState } from '@/core/store/state';

const MIN_ORDERS = 2;

/**
 * Whether to ask for a review of the app. If the shopper closed the prompt without an answer, it is
 * shown again after three months.
 */
export function selectShouldShowReviewPrompt(state: RootState): boolean {
  const account = selectAccountInfo(state);
  // Without the account, the app doesn't know whether the customer has already answered.
  if (selectIsGuest(state) || !account || state.orders.onlineTotal < MIN_ORDERS) return false;
  const last = account.appReviewPromptDate;
  if (!last) return true;
  const [answer, date] = last.split('|');
  if (answer === 'thumbsUp' || answer === 'thumbsDown') return false;
  return timeSince(date, isDev() ? 'minute' : 'month') >= 3;
}
