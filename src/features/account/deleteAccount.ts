import { AccountApi } from '@/api/account/api';
import { getAccountInfo } from '@/api/account/operations';
import { selectHasDigitalRewardsEnabled, selectHasLinkedAccount } from '@/api/account/selectors';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { doubtOf, uncertainChange, withRetries } from '@/api/http/lostAnswer';
import { HttpStatusCodes } from '@/api/http/status';
import { AuthService } from '@/api/session/AuthService';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { walletUnlinkMyCardErrorOnAccountDeleteEvent } from '@/features/card/linking/events';
import { hasCards } from '@/features/card/linking/outcomes';
import { forgetUnlinking, unlinkAtBank } from '@/features/card/linking/unlinking/operations';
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
  const isRefused = answer && answer.status !== 'SUCCESS';
  // The bank also refuses if the card was already unlinked. Then there are no rewards to send.
  if (!isRefused || (await hasCards()) === false) return undefined;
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
  const { error } = await unlinkAtBank();
  if (error) walletUnlinkMyCardErrorOnAccountDeleteEvent(error, 'unlink');
  return error;
}

const outcome = uncertainChange(
  'We lost the connection and can’t tell whether your account has been deleted. Please try again.',
);

const GONE = [HttpStatusCodes.UNAUTHORIZED, HttpStatusCodes.NOT_FOUND];

/**
 * After an account was deleted, the server rejects its session, even though it hasn't expired.
 * Returns undefined if the result isn't clear.
 */
async function isDeleted(): Promise<boolean | undefined> {
  const { data, status } = await withRetries(() =>
    AccountApi.getAccountInfo({ withoutRenewal: true }),
  );
  if (data) return false;
  return status && GONE.includes(status) && !AuthService.isExpired ? true : undefined;
}

/** Deletes the customer's account. The caller must then end the session on this phone. */
export const deleteAccount = operation(
  'deleteAccount',
  async ({ onSuccess }: Partial<Request<unknown>>, tools) => {
    const { dispatch, hasLeft } = tools;
    const fail = (error: HttpErrorResponseModel) => {
      const doubt = doubtOf(error);
      dispatch(failureToast(doubt || UIMessages.GENERIC_ERROR));
      // The card may already be unlinked. Then `resumeUnlinking` tells the customer. If the account
      // may be gone, loading it would end the session before the customer can try again.
      if (!doubt) dispatch(getAccountInfo());
      return { error };
    };
    // Renew the session first, so that a 401 can only mean that the account is gone.
    if (AuthService.isExpired) await authenticateUser();
    if (hasLeft()) return {};
    const cardError = await releaseCard(tools);
    // Another customer may have signed in meanwhile.
    if (hasLeft()) return {};
    if (cardError) return fail(cardError);
    const { data, error } = await outcome(AccountApi.deleteAccount(), isDeleted);
    // The callbacks would sign out the next shopper.
    if (hasLeft()) return {};
    if (error) return fail(error);
    forgetUnlinking();
    notify(onSuccess);
    return { data };
  },
);

declare module '@/core/store/state' {
  interface OperationsByType {
    [deleteAccount.typePrefix]: typeof deleteAccount;
  }
}
