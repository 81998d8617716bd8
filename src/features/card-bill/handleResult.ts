import { finishWhenSeen, type UnfinishedTask } from '@/api/session/unfinished';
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
  /** Notes a change whose outcome the shopper must see, from `unseenOutcomes.ts`. */
  note?: () => Promise<UnfinishedTask[]>;
}

/**
 * Runs the request's check, sends it, and then calls `done` or `failed`, unless nothing was sent or
 * another customer has signed in meanwhile.
 */
export async function handleResult<Data>(
  send: () => Promise<ServiceResult<Data>>,
  { check, onError }: { check?: Check; onError?: (error: HttpErrorResponseModel) => void },
  { hasLeft }: OperationTools,
  { reload, failed, done, note }: Handlers,
): Promise<ServiceResult<Data>> {
  const [refusal, notes = []] = await Promise.all([check?.(), note?.()]);
  const result = refusal ?? (await send());
  if (hasLeft()) return result;
  // If this attempt wasn't sent, the earlier ones may still be in doubt.
  for (const told of refusal ? notes.slice(0, 1) : notes) finishWhenSeen(told);
  if (result === NOT_SENT) return result;
  reload?.();
  if (result.error) {
    failed(result.error);
    notify(onError, result.error);
  } else {
    await done();
  }
  return result;
}
