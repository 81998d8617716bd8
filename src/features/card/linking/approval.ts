/*
 * Polls the account and reports how long the approval took. The number of tries and the base delay
 * come from remote config. An approval ends the loop with a toast, a reloaded cart and an event.
 * Running out of tries also returns the last account as data, not as an error, so callers must
 * look at `instantCreditApproved` themselves.
 */
import { AccountApi } from '@/api/account/api';
import { AccountModel } from '@/api/account/models';
import { differenceInSeconds } from '@/core/format/dates';
import { sleep } from '@/core/format/sleep';
import {
  selectVisaCheckRetryDelayMultiplier,
  selectVisaCheckRetryMaxValue,
} from '@/core/remote-config/selectors';
import { operation } from '@/core/store/operation';
import { addToast } from '@/core/toasts/slice';
import { getCart } from '@/features/cart/operations';
import { instantCreditApprovedTimeEvent, instantCreditTimeoutTimeEvent } from './events';

/**
 * After an application for the card: looks at the account again and again, with growing pauses,
 * until it shows the issuer's approval.
 */
export const checkHasQuorvelVisaStatus = operation(
  'checkHasQuorvelVisaStatus',
  async (_, { dispatch, getState }) => {
    const tries = selectVisaCheckRetryMaxValue(getState());
    const delay = selectVisaCheckRetryDelayMultiplier(getState());
    const start = Date.now();
    // Returned as it is if the number of tries is 0.
    let account = AccountModel();

    for (let attempt = 0; attempt < tries; attempt += 1) {
      // The first try starts at once, then the pauses grow evenly: a delay of 1000 gives 1000,
      // 2000, 3000.
      if (attempt > 0) await sleep(delay * attempt);
      const { data, error } = await AccountApi.getAccountInfo();
      if (error) return { error };
      // An answer without data keeps the account from the try before.
      account = data || account;
      if (account.instantCreditApproved) {
        const message = 'Congratulations! You have been approved for QUORVEL® VISA®!';
        dispatch(addToast({ message, icon: 'celebrate' }));
        dispatch(getCart());
        instantCreditApprovedTimeEvent(differenceInSeconds(start, Date.now()));
        return { data: account };
      }
    }
    instantCreditTimeoutTimeEvent(differenceInSeconds(start, Date.now()));
    return { data: account };
  },
);
