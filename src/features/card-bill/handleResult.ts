import { noteUnseen } from '@/api/session/unfinished';
import { doubtIn } from '@/core/errors/reason';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools } from '@/core/store/operation';
import { type Check, NOT_SENT } from './asSeen';

interface Handlers {
  /** Reloads what the request may have changed, whatever its outcome. */
  reload?: () => unknown;
  /** Called before the `onError` of the request. */
  failed: (error: HttpErrorResponseModel) => void;
  /** Must also call the request's `onSuccess`, because operations do so at different moments. */
  done: () => unknown;
  /** What the next start says if the shopper doesn't see the outcome: after success, and after a failure. */
  outcomes?: [done: string, failed: string];
}

/**
 * Runs the request's check, sends it, and then calls `done` or `failed`, unless nothing was sent or
 * another customer has signed in meanwhile.
 */
export async function handleResult<Data>(
  send: () => Promise<ServiceResult<Data>>,
  { check, onError }: { check?: Check; onError?: (error: HttpErrorResponseModel) => void },
  { hasLeft }: OperationTools,
  { reload, failed, done, outcomes }: Handlers,
): Promise<ServiceResult<Data>> {
  const result = (await check?.()) ?? (await send());
  if (result === NOT_SENT || hasLeft()) return result;
  if (outcomes) {
    const [success, failure] = outcomes;
    noteUnseen('tell card outcome', result.error ? doubtIn(result.error) || failure : success);
  }
  reload?.();
  if (result.error) {
    failed(result.error);
    notify(onError, result.error);
  } else {
    await done();
  }
  return result;
}
