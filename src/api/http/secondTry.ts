import { AxiosError, isAxiosError } from 'axios';
import { AuthService } from '@/api/session/AuthService';
import { recentRenewal, waitForRenewal } from '@/api/session/renewSession';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { watchShopper } from '@/core/store/shopperChange';
import { dispatch } from '@/core/store/store';
import { watchTap } from '@/core/watchTap';
import { HttpStatusCodes } from './status';

interface Sending<Result> {
  send: () => Promise<Result>;
  isChange: boolean;
  /** Whether a 401 response means that the session has expired. */
  usesSession: boolean;
  /** See `AxiosRequestConfig`. */
  isPersonal?: boolean;
}

/**
 * In milliseconds. A new session that is refused sooner hasn't expired. To renew it again would go
 * on forever if the service refuses every request.
 */
const MIN_LIFETIME = 60_000;

/** The last session that replaced a refused one, and when it did. */
let replacement: { token?: string; since: number } = { since: 0 };

/** After a restart, requests are sent without a session until the stored one is renewed. */
const currentToken = () => (AuthService.isAuthenticated ? AuthService.accessToken : undefined);

/** Replaces the server's message, which is about tokens, with one for the shopper. */
const refusal = (failure: object, message: string) =>
  Object.assign(failure, { response: { status: HttpStatusCodes.UNAUTHORIZED, data: { message } } });

/** Waits until another session replaces the refused one. Throws if that isn't possible now. */
async function replaceSession(token: string | undefined, failure: object): Promise<void> {
  const isReplaced = () => AuthService.isAuthenticated && AuthService.accessToken !== token;
  // Another request may have had it replaced already.
  if (isReplaced()) return;
  const isNew = token === replacement.token && Date.now() - replacement.since < MIN_LIFETIME;
  if (token && isNew) throw refusal(failure, UIMessages.GENERIC_ERROR);
  AuthService.noteRefusal();
  await waitForRenewal();
  if (!isReplaced()) throw refusal(failure, UIMessages.NO_CONNECTION);
  if (token) replacement = { token: AuthService.accessToken, since: Date.now() };
}

/**
 * Sends a request, and sends it once more in two cases:
 *
 * - The service refuses its session. Then the session is renewed first. A refused change wasn't
 *   carried out, so it is never made twice.
 * - A read gets no response while the session is being renewed, as when the shopper comes back to
 *   the app and the phone isn't connected yet.
 *
 * If the session can't be renewed, a guest session replaces it. Then changes and personal reads
 * aren't sent again, because they were meant for the previous shopper.
 */
export async function withSecondTry<Result>(sending: Sending<Result>): Promise<Result> {
  const { send, isChange, usesSession, isPersonal } = sending;
  const hasLeft = watchShopper();
  const isTooLate = watchTap();
  const { isGuest } = AuthService;
  const token = currentToken();
  const isRefused = (failure: AxiosError) =>
    usesSession && failure.response?.status === HttpStatusCodes.UNAUTHORIZED;
  try {
    return await send();
  } catch (failure) {
    if (!isAxiosError(failure)) throw failure;
    const isLostRead = !isChange && failure.code === AxiosError.ERR_NETWORK;
    if (isRefused(failure)) await replaceSession(token, failure);
    else if (isLostRead && recentRenewal()) await recentRenewal();
    else throw failure;

    if (hasLeft() && (isChange || isPersonal)) {
      // Customers are offered to sign in again.
      if (isChange && isGuest) dispatch(failureToast(UIMessages.SESSION_ENDED));
      throw refusal(failure, UIMessages.SESSION_ENDED);
    }
    if (isChange && isTooLate()) throw refusal(failure, UIMessages.NO_CONNECTION);
    return send().catch((again) => {
      const isStillRefused = isAxiosError(again) && isRefused(again);
      throw isStillRefused ? refusal(again, UIMessages.GENERIC_ERROR) : again;
    });
  }
}
