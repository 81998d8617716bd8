// Unlinking has two steps: first at the bank, then in the shop's account. The start is noted on the
// phone. If the app is closed or the connection is lost in between, the next visit finishes it.

import {
  getAccountInfo,
  setAccountEGiftCardRewardsEnabled,
  setAccountHasLinkedAccount,
} from '@/api/account/operations';
import { AuthService } from '@/api/session/AuthService';
import { Keychain } from '@/api/session/Keychain';
import { LocalStore } from '@/core/config/storageKeys';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { addToast } from '@/core/messages/toasts';
import { AppAnalytics } from '@/core/reports/analytics';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { dispatch, getState } from '@/core/store/store';
import { clearBankAccountsState } from '../../accounts/slice';
import { updateCardAccountGiftCardPreference } from '../../rewards/operations';
import { CardCustomerLinkApi } from '../api';
import { walletUnlinkMyCardCompleteEvent, walletUnlinkMyCardErrorEvent } from '../events';
import { hasCards } from '../outcomes';

const noteUnlinking = () =>
  Keychain.setItem(LocalStore.UnlinkingCustomerId, AuthService.customerId ?? '');
export const forgetUnlinking = () => Keychain.deleteItem(LocalStore.UnlinkingCustomerId);

/**
 * If the request fails, the card still counts as unlinked if the bank lists no cards for this
 * customer.
 */
export async function unlinkAtBank(): Promise<ServiceResult> {
  await noteUnlinking();
  const result = await CardCustomerLinkApi.unlinkCustomerWithCardAccount();
  return result.error && (await hasCards()) === false ? {} : result;
}

/**
 * Only the last step has to succeed, because there are no digital rewards without a linked card.
 */
async function removeFromAccount({ dispatch, hasLeft }: OperationTools): Promise<ServiceResult> {
  await dispatch(updateCardAccountGiftCardPreference({ payload: { issuanceType: 'PHYSICAL' } }));
  if (hasLeft()) return {};
  await dispatch(setAccountEGiftCardRewardsEnabled({ payload: false }));
  if (hasLeft()) return {};
  const last = await dispatch(setAccountHasLinkedAccount(false));
  if (hasLeft()) return {};
  if (setAccountHasLinkedAccount.rejected.match(last)) {
    return { error: last.payload ?? HttpErrorResponseModel() };
  }
  await forgetUnlinking();
  AppAnalytics.setUserProperty('digital_rewards_enabled', 'false');
  dispatch(clearBankAccountsState());
  dispatch(getAccountInfo());
  return {};
}

async function unlink(tools: OperationTools): Promise<ServiceResult> {
  const result = await unlinkAtBank();
  if (result.error || tools.hasLeft()) return result;
  walletUnlinkMyCardCompleteEvent();
  return removeFromAccount(tools);
}

export const unlinkCustomerWithCardAccount = operation(
  'unlinkCustomerWithCardAccount',
  async ({ onSuccess, onError }: Partial<Request<null>>, tools) => {
    const result = await unlink(tools);
    if (tools.hasLeft()) return result;
    if (result.error) walletUnlinkMyCardErrorEvent(result.error);
    notify(result.error ? onError : onSuccess);
    return result;
  },
);

export const finishUnlinking = operation('finishUnlinking', async (_, tools) => {
  const isLinked = await hasCards();
  if (isLinked) await forgetUnlinking();
  if (isLinked !== false || tools.hasLeft()) return {};
  const result = await removeFromAccount(tools);
  if (!result.error && !tools.hasLeft()) {
    const message = 'Your QUORVEL® VISA® is no longer linked to this account.';
    tools.dispatch(addToast({ message, icon: 'info' }));
  }
  return result;
});

/** Finishes unlinking if this customer started it on an earlier visit, and shows a message. */
export async function resumeUnlinking(): Promise<void> {
  const customerId = await Keychain.getItem(LocalStore.UnlinkingCustomerId);
  const isOwn = Boolean(customerId) && customerId === AuthService.customerId;
  if (isOwn && !getState().bankCustomers.isPendingUnlink) dispatch(finishUnlinking());
}
