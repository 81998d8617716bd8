import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import type { OperationTools } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';
import { StringUtility } from '@/core/text/StringUtility';
import { withRetries } from './lostAnswer';
import { HttpStatusCodes, isRefusal } from './status';

export interface Change<Data, Held = Data> {
  /** Attempts with equal values are attempts at the same change. Only a hash of them is kept. */
  what: unknown[];
  /** If an earlier attempt may have made a part of the change, `now` and `before` tell how much. */
  send: (now?: Held, before?: Held) => Promise<ServiceResult<Data>>;
  /** Reads what the server holds. */
  read: () => Promise<ServiceResult<Held>>;
  /** Returns the result of the change, if the server has made it. */
  find: (now: Held, before?: Held) => Data | false | undefined;
  /**
   * What the server holds before the change, as far as the app knows. Required if the change adds
   * something, because it would be made twice if it were sent twice.
   */
  before?: () => Held | undefined | Promise<Held | undefined>;
  /** What the shopper sees, if `before` asks the server. */
  shown?: () => Held | undefined;
  /** The change isn't sent again while an earlier attempt may still succeed. */
  isCostly?: boolean;
  /**
   * The server refuses a second one. Phones repeat a request by themselves if the connection breaks,
   * so a refusal can mean that the change was made.
   */
  isUnique?: boolean;
  /** In milliseconds, between the first two looks. Each further pause is twice as long. */
  firstPause?: number;
  /** Tells the shopper that the outcome isn't known yet. */
  doubt?: string;
}

const DOUBT = 'We could not confirm your change yet. We’ll keep checking.';

/** In milliseconds after sending. No server makes a change later than this. */
const MAX_DOUBT = 120_000;
/** In milliseconds. How long another attempt waits for the outcome of the last one. */
const PATIENCE = 10_000;
/** The longest pause between two looks, in milliseconds. */
const MAX_PAUSE = 30_000;

/** An attempt whose outcome isn't known. */
interface OpenAttempt {
  before: unknown;
  /** In epoch milliseconds. */
  sentAt: number;
  hasLeft: () => boolean;
  handOver: () => void;
}

const open = new Map<number, OpenAttempt>();

/**
 * A successful response contains the result, or says that there was nothing to change. A refusal is
 * final, except that what isn't found may have been deleted by this change.
 */
const isClear = ({ data, error, status }: ServiceResult) =>
  error
    ? isRefusal(status) && status !== HttpStatusCodes.NOT_FOUND
    : Boolean(data) || status === HttpStatusCodes.NOT_MODIFIED;

/**
 * Makes a change, and finds out what became of it if the response isn't clear: the connection may
 * have broken, or the server may be slow.
 *
 * Looks at once whether the server has made the change. If it may still do so, `tellDoubt` tells the
 * shopper, and the app keeps looking. If the shopper tries again meanwhile, the new attempt takes
 * over: it looks first, and only sends what is missing.
 */
export async function change<Data, Held = Data>(
  { tellDoubt, handOver }: Pick<OperationTools, 'tellDoubt' | 'handOver'>,
  {
    what,
    send,
    read,
    find,
    before,
    shown,
    isCostly = false,
    isUnique = false,
    firstPause = 1_000,
    doubt = DOUBT,
  }: Change<Data, Held>,
): Promise<ServiceResult<Data>> {
  const key = StringUtility.hashCode(JSON.stringify(what));
  const hasLeft = watchShopper();
  const last = open.get(key);
  const seenBefore = last && (await (shown ?? before)?.());
  // The shopper has seen the result of the last attempt, so this is another change.
  const isSeen = seenBefore && Boolean(find(seenBefore, last.before as Held));
  const isRetry = last !== undefined && !last.hasLeft() && !isSeen;
  const attempt: OpenAttempt = isRetry
    ? { ...last, handOver }
    : {
        before: (await before?.()) ?? shown?.(),
        sentAt: Date.now(),
        hasLeft,
        handOver,
      };

  /** From now on, this attempt reports the outcome. */
  function takeOver() {
    const other = open.get(key);
    open.set(key, attempt);
    if (other !== attempt) other?.handOver();
  }

  /** Another attempt reports the outcome, or another shopper has taken over. */
  const isReplaced = () => open.get(key) !== attempt || attempt.hasLeft();
  function quit() {
    handOver();
    return new Promise<never>(() => {});
  }

  async function look() {
    const { data: now, error, asOf } = await withRetries(read);
    // The next shopper's data says nothing about this change.
    const data = now && !attempt.hasLeft() && find(now, attempt.before as Held | undefined);
    return { found: data ? { data, asOf } : undefined, now, error };
  }

  async function lookUntil(end: number) {
    for (let pause = firstPause; ; pause = Math.min(2 * pause, MAX_PAUSE)) {
      const seen = await look();
      const rest = end - Date.now();
      if (seen.found || rest <= 0 || isReplaced()) return seen;
      await sleep(Math.min(pause, rest));
    }
  }

  function end(result: ServiceResult<Data>): ServiceResult<Data> {
    if (open.get(key) === attempt) open.delete(key);
    return result;
  }

  async function stayInDoubt(failure: ServiceResult<Data>): Promise<ServiceResult<Data>> {
    if (attempt.hasLeft()) return quit();
    takeOver();
    tellDoubt(doubt);
    await sleep(firstPause);
    const { found, now } = await lookUntil(attempt.sentAt + MAX_DOUBT);
    if (isReplaced()) return quit();
    if (found) return end(found);
    if (now) return end(failure);
    // Nobody knows. The next attempt looks first.
    return { error: HttpErrorResponseModel({ raw: { data: { message: doubt } } }) };
  }

  let now: Held | undefined;
  if (isRetry) {
    takeOver();
    const wait = before || isCostly ? PATIENCE : 0;
    const seen = await lookUntil(Math.min(Date.now() + wait, attempt.sentAt + MAX_DOUBT));
    if (isReplaced()) return quit();
    if (seen.found) return end(seen.found);
    const failure = { error: seen.error ?? HttpErrorResponseModel() };
    const isOver = Date.now() > attempt.sentAt + MAX_DOUBT;
    if (!seen.now || (isCostly && !isOver)) return stayInDoubt(failure);
    now = seen.now;
  }
  // Never make the change for the next shopper.
  if (attempt.hasLeft()) return quit();
  attempt.sentAt = Date.now();
  const result = await send(now, attempt.before as Held | undefined);
  if (isClear(result) && !(result.error && (isRetry || isUnique))) return end(result);
  const seen = await look();
  if (seen.found) return end(seen.found);
  const failure = { ...result, error: result.error ?? HttpErrorResponseModel() };
  if (isRefusal(result.status)) return isRetry ? failure : end(failure);
  return seen.now && !failure.error.hasTimedOut ? end(failure) : stayInDoubt(failure);
}
