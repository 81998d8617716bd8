/*
 * Asks for the account repeatedly until it shows an approval, the tries run out, a request fails
 * or the shopper leaves. The latest account received is returned, and `UPDATES_ACCOUNT` ties the
 * result to the stored account. An approval also brings a toast, a reload of the cart and a report
 * of the seconds it took.
 */
import { AccountApi, UPDATES_ACCOUNT } from '@/api/account/api';
import type { AccountModel } from '@/api/account/models';
import { HttpStatusCodes } from '@/api/http/status';
import { differenceInSeconds } from '@/core/dates/times';
import type { ServiceResult } from '@/core/errors/requestError';
import { addToast } from '@/core/messages/toasts';
import {
  selectVisaCheckRetryDelayMultiplier,
  selectVisaCheckRetryMaxValue,
} from '@/core/remote-config/selectors';
import { sleep } from '@/core/sleep';
import { operation } from '@/core/store/operation';
import { getCart } from '@/features/cart/operations';
import { instantCreditApprovedTimeEvent, instantCreditTimeoutTimeEvent } from './events';

/**
 * After an application for the card, reloads the account with increasing delays until the bank has
 * approved it.
 */
export const checkHasQuorvelVisaStatus = operation(
  'checkHasQuorvelVisaStatus',
  async (_, { dispatch, getState, hasLeft }) => {
    const tries = selectVisaCheckRetryMaxValue(getState());
    const delay = selectVisaCheckRetryDelayMultiplier(getState());
    const start = Date.now();
    // Returned if no answer brings data, so that the stored account stays as it is.
    let last: ServiceResult<AccountModel> = { status: HttpStatusCodes.NOT_MODIFIED };

    for (let attempt = 0; attempt < tries; attempt += 1) {
      // The first request goes out at once. With 4 tries and a delay of 10, the waits are 10, 20
      // and 30.
      if (attempt > 0) await sleep(delay * attempt);
      const result = await AccountApi.getAccountInfo();
      // Comes before the toast, so that another shopper isn't congratulated. A failure isn't
      // retried, and neither case reports a time.
      if (result.error || hasLeft()) return result;
      if (result.data) last = result;
      if (last.data?.instantCreditApproved) {
        const message = 'Congratulations! You have been approved for QUORVEL® VISA®!';
        dispatch(addToast({ message, icon: 'celebrate' }));
        dispatch(getCart());
        instantCreditApprovedTimeEvent(differenceInSeconds(start, Date.now()));
        return last;
      }
    }
    // Reached after the last try without an approval, and at once if `tries` is 0.
    instantCreditTimeoutTimeEvent(differenceInSeconds(start, Date.now()));
    return last;
  },
  UPDATES_ACCOUNT,
);

declare module '@/core/store/state' {
  interface OperationsByType {
    [checkHasQuorvelVisaStatus.typePrefix]: typeof checkHasQuorvelVisaStatus;
  }
}
