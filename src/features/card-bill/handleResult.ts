import { noteForNextStart, noteUnseen } from '@/api/session/unfinished';
import { doubtIn } from '@/core/errors/reason';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools } from '@/core/store/operation';
import { type Check, NOT_SENT } from './asSeen';

const TASK = 'tell card outcome';

interface Handlers {
  /** Reloads what the request may have changed, whatever its outcome. */
  reload?: () => unknown;
  /** Called before the `onError` of the request. */
  failed: (error: HttpErrorResponseModel) => void;
  /** Must also call the request's `onSuccess`, because operations do so at different moments. */
  done: () => unknown;
  /** The next start tells one of these if the phone ends the app before the shopper sees the outcome. */
  outcomes?: {
    done: string;
    /** Also if the app was closed before the change was sent. */
    failed: string;
    /** If the app was closed while the change was being sent. Missing if the next start looks itself. */
    unknown?: string;
  };
}

/** Waits for `work`. If the phone ends the app meanwhile, the next start tells the message, if any. */
async function orTell<Result>(message: string | undefined, work: Promise<Result>): Promise<Result> {
  if (!message) return work;
  const [result, forget] = await Promise.all([work, noteForNextStart(TASK, message)]);
  await forget();
  return result;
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
  const refusal = check && (await orTell(outcomes?.failed, check()));
  const result = refusal ?? (await orTell(outcomes?.unknown, send()));
  if (result === NOT_SENT || hasLeft()) return result;
  if (outcomes) {
    const { error } = result;
    noteUnseen(TASK, error ? doubtIn(error) || outcomes.failed : outcomes.done);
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
