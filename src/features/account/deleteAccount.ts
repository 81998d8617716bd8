import { AccountApi } from '@/api/account/api';
import { getAccountInfo } from '@/api/account/operations';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { change } from '@/api/http/change';
import type { Options } from '@/api/http/request';
import { HttpStatusCodes } from '@/api/http/status';
import { withRetries } from '@/api/http/withRetries';
import { AuthService } from '@/api/session/AuthService';
import { finishIfFailed, noteUnfinished } from '@/api/session/unfinished';
import { reasonOf } from '@/core/errors/reason';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { CardCustomerLinkApi } from '@/features/card/linking/api';
import { UPDATES_LINK } from '@/features/card/linking/changeLink';
import { walletUnlinkMyCardErrorOnAccountDeleteEvent } from '@/features/card/linking/events';
import { unlinkAtBank } from '@/features/card/linking/unlinking/operations';
import { updateCardAccountGiftCardPreference } from '@/features/card/rewards/operations';

type Failure = HttpErrorResponseModel | undefined;

/** Otherwise, remaining digital rewards would be lost with the account. */
async function sendRewardsByMail({ dispatch }: OperationTools): Promise<Failure> {
  const payload = { issuanceType: 'PHYSICAL' } as const;
  const change = await dispatch(updateCardAccountGiftCardPreference({ payload }));
  if (updateCardAccountGiftCardPreference.rejected.match(change)) {
    return change.payload ?? HttpErrorResponseModel();
  }
  const answer = change.payload;
  if (!answer || answer.status === 'SUCCESS') return undefined;
  // The bank also refuses if the card was already unlinked. Then there are no rewards to send.
  const { data: link } = await withRetries(CardCustomerLinkApi.getLink);
  if (link?.isLinked === false) return undefined;
  const message = `We kept your account, as your remaining rewards can’t be sent by mail. ${answer.reasonDescription}`;
  return HttpErrorResponseModel({ raw: { data: { ...answer, message } } });
}

/**
 * The credit card continues to exist without the account. So switch its rewards to mail, and unlink
 * it.
 */
async function releaseCard(tools: OperationTools): Promise<Failure> {
  if (!selectHasLinkedAccount(tools.getState())) return undefined;
  if (selectHasDigitalRewardsEnabled(tools.getState())) {
    const error = await sendRewardsByMail(tools);
    if (error) walletUnlinkMyCardErrorOnAccountDeleteEvent(error, 'issuance_type_change');
    if (error || tools.hasLeft()) return error;
  }
  const { error } = await unlinkAtBank(tools);
  if (error) walletUnlinkMyCardErrorOnAccountDeleteEvent(error, 'unlink');
  return error;
}

const GONE = [HttpStatusCodes.UNAUTHORIZED, HttpStatusCodes.NOT_FOUND];

/** After an account was deleted, the server rejects its session, even though it hasn't expired. */
async function findAccount(options?: Options): Promise<ServiceResult<{ exists: boolean }>> {
  const { data, error, status } = await AccountApi.getAccountInfo({
    ...options,
    withoutRenewal: true,
  });
  if (data) return { data: { exists: true } };
  const isGone = status && GONE.includes(status) && !AuthService.isExpired;
  return isGone
    ? { data: { exists: false } }
    : { error: error ?? HttpErrorResponseModel(), status };
}

/**
 * The deletion is noted on the phone until the customer's data is deleted. If the app is closed before,
 * the next start finds out that the account is gone, and deletes the data (see `api/auth/refresh.ts`).
 */
async function deleteAtServer(tools: OperationTools): Promise<ServiceResult<true>> {
  const note = await noteUnfinished('delete account');
  const result = await change<true, { exists: boolean }>(tools, {
    what: ['delete account'],
    send: AccountApi.deleteAccount,
    read: findAccount,
    find: ({ exists }) => !exists,
    isUnique: true,
    doubt:
      'We lost the connection and can’t tell whether your account has been deleted. Please try again.',
  });
  await finishIfFailed(note, result, tools.hasLeft);
  return result;
}

/** Deletes the customer's account. The caller must then end the session on this phone. */
export const deleteAccount = operation(
  'deleteAccount',
  async ({ onSuccess }: Partial<Request<unknown>>, tools) => {
    const { dispatch, hasLeft } = tools;
    // Renew the session first, so that a 401 can only mean that the account is gone.
    if (AuthService.isExpired) await authenticateUser();
    if (hasLeft()) return {};
    const cardError = await releaseCard(tools);
    // Another customer may have signed in meanwhile.
    if (hasLeft()) return {};
    const { data, error } = cardError ? { error: cardError } : await deleteAtServer(tools);
    // The callbacks would sign out the next shopper.
    if (hasLeft()) return {};
    if (error) {
      dispatch(failureToast(reasonOf(error)));
      // The card may already be unlinked. Then `resumeLinking` tells the customer.
      dispatch(getAccountInfo());
      return { error };
    }
    notify(onSuccess);
    return { data };
  },
  UPDATES_LINK,
);

declare module '@/core/store/state' {
  interface OperationsByType {
    [deleteAccount.typePrefix]: typeof deleteAccount;
  }
}
