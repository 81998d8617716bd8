/*
 * Unlinks the card at the bank first, and only then updates the account. `removeFromAccount`
 * stands apart from `unlink` because `finishLinking` needs just that half when the bank has
 * already unlinked the card. After each wait the steps check `hasLeft`, so they don't carry on in
 * the account of the next customer.
 */
import { setAccountEGiftCardRewardsEnabled } from '@/api/account/operations';
import type { ServiceResult } from '@/core/errors/requestError';
import { AppAnalytics } from '@/core/reports/analytics';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { clearBankAccountsState } from '../../accounts/slice';
import { updateCardAccountGiftCardPreference } from '../../rewards/operations';
import { CardCustomerLinkApi } from '../api';
import { changeAtBank, UPDATES_LINK, updateAccount } from '../changeLink';
import { walletUnlinkMyCardCompleteEvent, walletUnlinkMyCardErrorEvent } from '../events';

export const unlinkAtBank = (tools: OperationTools): Promise<ServiceResult<true>> =>
  changeAtBank('unlink card', tools, { send: CardCustomerLinkApi.unlinkCustomerWithCardAccount });

/**
 * Only the last step has to succeed, because there are no digital rewards without a linked card.
 */
export async function removeFromAccount(tools: OperationTools): Promise<ServiceResult> {
  const { dispatch, hasLeft } = tools;
  await dispatch(updateCardAccountGiftCardPreference({ payload: { issuanceType: 'PHYSICAL' } }));
  if (hasLeft()) return {};
  // Not awaited, so the update of the account doesn't depend on its result.
  dispatch(setAccountEGiftCardRewardsEnabled({ payload: false }));
  const result = await updateAccount('unlink card', tools);
  if (result.error || hasLeft()) return result;
  AppAnalytics.setUserProperty('digital_rewards_enabled', 'false');
  // Comes after the check for errors, so the cards stay in the store if the account couldn't be
  // updated.
  dispatch(clearBankAccountsState());
  return {};
}

async function unlink(tools: OperationTools): Promise<ServiceResult> {
  const result = await unlinkAtBank(tools);
  if (result.error || tools.hasLeft()) return result;
  walletUnlinkMyCardCompleteEvent();
  return removeFromAccount(tools);
}

export const unlinkCustomerWithCardAccount = operation(
  'unlinkCustomerWithCardAccount',
  async ({ onSuccess, onError }: Partial<Request<null>>, tools) => {
    const result = await unlink(tools);
    // Once the customer has left, neither callback is called and no error event is logged.
    if (tools.hasLeft()) return result;
    if (result.error) walletUnlinkMyCardErrorEvent(result.error);
    notify(result.error ? onError : onSuccess);
    return result;
  },
  UPDATES_LINK,
);
