import { AccountApi } from '@/api/account/api';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { notify, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { addToast } from '@/core/toasts/slice';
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

/** Deletes the customer's account for good. The caller then ends the session on this phone. */
export const deleteAccount = operation(
  'deleteAccount',
  async ({ onSuccess }: Partial<Request<unknown>>, { dispatch, getState, hasLeft }) => {
    const fail = (error: HttpErrorResponseModel) => {
      dispatch(addToast({ message: UIMessages.GENERIC_ERROR, icon: 'alert' }));
      return { error };
    };
    const cardError = await releaseCard(getState());
    if (cardError) return fail(cardError);
    // Who is signed in by now has not asked for it.
    if (hasLeft()) return {};
    const { data, error } = await AccountApi.deleteAccount();
    if (error) return fail(error);
    notify(onSuccess);
    return { data };
  },
);
