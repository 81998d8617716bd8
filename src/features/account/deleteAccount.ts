import { AccountApi } from '@/api/account/api';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import { askAgain, doubtOf, uncertainChange } from '@/api/http/lostAnswer';
import { HttpStatusCodes } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { UIMessages } from '@/core/constants/messages';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { notify, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { failureToast } from '@/core/toasts/slice';
import { CardCustomerLinkApi } from '@/features/card/linking/api';
import { walletUnlinkMyCardErrorOnAccountDeleteEvent } from '@/features/card/linking/events';
import { CardRewardsApi } from '@/features/card/rewards/api';

/** The card outlives the account: its rewards must come by mail again, and the link must go. */
async function releaseCard(state: RootState): Promise<HttpErrorResponseModel | undefined> {
  if (!selectHasLinkedAccount(state)) return undefined;
  if (selectHasDigitalRewardsEnabled(state)) {
    const { error } = await CardRewardsApi.updateCardAccountGiftCardPreference('PHYSICAL');
    if (error) {
      walletUnlinkMyCardErrorOnAccountDeleteEvent(error, 'issuance_type_change');
      return error;
    }
  }
  const { error } = await CardCustomerLinkApi.unlinkCustomerWithCardAccount();
  if (error) walletUnlinkMyCardErrorOnAccountDeleteEvent(error, 'unlink');
  return error;
}

const outcome = uncertainChange(
  'We lost the connection and can’t tell whether your account has been deleted. Please try again.',
);

const GONE = [HttpStatusCodes.UNAUTHORIZED, HttpStatusCodes.NOT_FOUND];

/** An account that is gone no longer answers to its own session, as long as that one lasts. */
async function isGone(): Promise<boolean | undefined> {
  const { data, status } = await askAgain(AccountApi.getAccountInfo);
  if (data) return false;
  return status && GONE.includes(status) && !AuthService.isExpired ? true : undefined;
}

/** Deletes the customer's account for good. The caller then ends the session on this phone. */
export const deleteAccount = operation(
  'deleteAccount',
  async ({ onSuccess }: Partial<Request<unknown>>, { dispatch, getState, hasLeft }) => {
    const fail = (error: HttpErrorResponseModel) => {
      dispatch(failureToast(doubtOf(error) || UIMessages.GENERIC_ERROR));
      return { error };
    };
    const cardError = await releaseCard(getState());
    if (cardError) return fail(cardError);
    // Who is signed in by now has not asked for it.
    if (hasLeft()) return {};
    const { data, error } = await outcome(AccountApi.deleteAccount(), isGone);
    // The next shopper is neither signed out for it nor told of it.
    if (hasLeft()) return {};
    if (error) return fail(error);
    notify(onSuccess);
    return { data };
  },
);
