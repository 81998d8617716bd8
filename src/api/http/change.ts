import { UIMessages } from '@/core/constants/messages';
import { NO_MESSAGE } from '@/core/errors/reason';
import {
  errorWithMessage,
  HttpErrorResponseModel,
  type ServiceResult,
} from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { nextMoment } from '@/core/store/moment';
import type { OperationTools } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';
import { StringUtility } from '@/core/text/StringUtility';
import {
  type Attempt,
  endOfDoubt,
  forget,
  inDoubt,
  isNewest,
  MAX_DOUBT,
  mayStillBeMade,
  startAttempt,
} from './attempts';
import type { Options } from './request';
import { HttpStatusCodes, isRefusal } from './status';
import { withRetries } from './withRetries';

export interface Change<Data, Held = Data> {
  /**
   * Names the change. Attempts with the same name and `value` are attempts at the same change. Only
   * hashes are kept.
   */
  what: unknown[];
  /**
   * The new value, if the change replaces one. The last one that the shopper has chosen wins: it is
   * sent again if the server makes an earlier attempt afterwards.
   */
  value?: unknown;
  /** If an earlier attempt may have made a part of the change, `now` and `before` tell how much. */
  send: (now?: Held, before?: Held) => Promise<ServiceResult<Data>>;
  /** Reads what the server holds. Pass the options on to the request, so that it runs in the background. */
  read: (options?: Options) => Promise<ServiceResult<Held>>;
  /** Returns the result of the change, if the server has made it. */
  find: (now: Held, before?: Held) => Data | false | undefined;
  /**
   * Returns the data that the shopper sees, which becomes `before`. Required if the change adds something, because it
   * would be made twice if it were sent twice.
   */
  shown?: () => Held | undefined;
  /** Other people change the same, so `before` is read from the server. */
  isShared?: boolean;
  /** The change isn't sent again while an earlier attempt may still succeed. */
  isCostly?: boolean;
  /**
   * The server refuses a second one. Phones repeat a request by themselves if the connection breaks,
   * so a refusal can mean that the change was made. By default, only "not found" can mean that.
   */
  isUnique?: boolean;
  /** When an attempt was sent that the app no longer remembers, in epoch milliseconds. */
  sentAt?: number;
  /**
   * In milliseconds, between the first two looks. Each further pause is twice as long. Set it if the
   * app mustn't look often.
   */
  firstPause?: number;
  /** Tells the shopper that the outcome isn't known yet. */
  doubt?: string;
}

/** In milliseconds. How long another attempt waits for the outcome of the last one. */
const PATIENCE = 10_000;
/** In milliseconds. Most servers finish a request in this time. */
const TIME_TO_FINISH = 2_000;
/** The longest pause between two looks, in milliseconds. */
const MAX_PAUSE = 30_000;
/**
 * The page tells about a doubt, so there is no alert if a look times out. The shopper is waiting, so it
 * times out earlier than other requests.
 */
const QUIETLY: Options = { inBackground: true, timeout: 10_000 };

type Tools = Pick<OperationTools, 'tellDoubt' | 'handOver'>;

const hashOf = (value: unknown = '') => StringUtility.hashCode(JSON.stringify(value));

/** A successful response contains the result, or says that there was nothing to change. */
const isSuccess = ({ data, error, status }: ServiceResult) =>
  !error && (Boolean(data) || status === HttpStatusCodes.NOT_MODIFIED);

/** However recent the stored data is, a failure is news. */
const failureOf = (error = HttpErrorResponseModel({ message: NO_MESSAGE })) => ({
  error,
  asOf: nextMoment(),
});

/**
 * Makes a change, and finds out what became of it if the response isn't clear: the connection may
 * have broken, or the server may be slow.
 *
 * Looks at once whether the server has made the change. If it may still do so, `tellDoubt` tells the
 * shopper, and the app keeps looking for two minutes. If the shopper tries again meanwhile, the new
 * attempt replaces this one: it looks first, and only sends what is missing.
 */
export async function change<Data, Held = Data>(
  tools: Tools,
  details: Change<Data, Held>,
): Promise<ServiceResult<Data>> {
  const { what, value, find, shown, sentAt = 0 } = details;
  const attempt = startAttempt({
    name: hashOf(what),
    value: hashOf(value),
    before: shown?.(),
    sentAt,
    isMade: (now, before) => Boolean(find(now as Held, before as Held)),
    handOver: tools.handOver,
  });
  const result = await makeChange(tools, details, attempt);
  attempt.isSettled = true;
  if (!result.error) keepValue(details, attempt);
  return result;
}

async function makeChange<Data, Held>(
  { tellDoubt, handOver }: Tools,
  details: Change<Data, Held>,
  attempt: Attempt,
): Promise<ServiceResult<Data>> {
  const { value, send, read, find, shown, isShared, isCostly, isUnique } = details;
  const { firstPause = 1_000, doubt = UIMessages.IN_DOUBT } = details;
  const { name } = attempt;
  const wasSent = attempt.sentAt > 0;
  const hasLeft = watchShopper();
  /** Another shopper has taken over, or this one has chosen another value. */
  const isObsolete = () => hasLeft() || (value !== undefined && !isNewest(attempt));

  if (isShared && !wasSent) {
    const { data = attempt.before, error, status } = await read();
    // Without it, the result couldn't be told from what was there before.
    if (error && !data) return { ...failureOf(error), status };
    attempt.before = data;
  }
  const before = attempt.before as Held | undefined;

  async function look() {
    const { data: now, error, asOf } = await withRetries(() => read(QUIETLY));
    // The next shopper's data says nothing about this change.
    const data = now && !hasLeft() && find(now, before);
    return { now, error, found: data ? { data, asOf } : undefined };
  }

  /** Looks until the change is found, or until the server can no longer make it. */
  async function keepLooking(isOver: () => boolean, patience = MAX_DOUBT) {
    const end = Date.now() + patience;
    for (let pause = firstPause; ; pause = Math.min(2 * pause, MAX_PAUSE)) {
      const seen = await look();
      const rest = Math.min(end, endOfDoubt(attempt)) - Date.now();
      if (seen.found || rest <= 0 || isOver()) return seen;
      await sleep(Math.min(pause, rest));
    }
  }

  /** Keeps the attempt, so that the next one looks first. */
  function remember() {
    inDoubt.get(name)?.handOver();
    inDoubt.set(name, attempt);
  }

  async function stayInDoubt(failure: ServiceResult<Data>): Promise<ServiceResult<Data>> {
    remember();
    tellDoubt(doubt);
    await sleep(firstPause);
    const isOver = () => hasLeft() || inDoubt.get(name) !== attempt;
    const { found, now } = await keepLooking(isOver);
    if (isOver()) return handOver();
    if (!found && !now) return failureOf(errorWithMessage(doubt, { hasTimedOut: true }));
    inDoubt.delete(name);
    if (found) return found;
    // The server hasn't made the change, and it no longer will.
    const error = failure.error && { ...failure.error, hasTimedOut: false };
    return { ...failure, ...failureOf(error) };
  }

  let now: Held | undefined;
  if (wasSent) {
    // A change that adds something would be made twice if it were sent too early.
    const seen = await keepLooking(
      isObsolete,
      shown || (isCostly && attempt.isRepeated) ? PATIENCE : 0,
    );
    if (seen.found) return seen.found;
    const mustWait = !seen.now || (isCostly && mayStillBeMade(attempt));
    if (mustWait && !isObsolete()) return stayInDoubt({ error: seen.error });
    now = seen.now;
  }
  if (isObsolete()) return handOver();
  attempt.sentAt = Date.now();
  const result = await send(now, before);
  const isRefused = isRefusal(result.status);
  const mayHaveWorked = wasSent || (isUnique ?? result.status === HttpStatusCodes.NOT_FOUND);
  // "Nothing to change" can mean that the last attempt has worked.
  const isClear = isSuccess(result) && (result.data || !wasSent);
  if (hasLeft() || isClear || (isRefused && !mayHaveWorked)) return result;

  let seen = await look();
  const wasCutOff = result.error && !result.status && !result.error.hasTimedOut;
  if (wasCutOff && seen.now && !seen.found && !details.firstPause) {
    // The server may not have finished yet.
    await sleep(TIME_TO_FINISH);
    seen = await look();
  }
  if (seen.found) return seen.found;
  if (isSuccess(result)) return result;
  if (isObsolete()) return handOver();
  // A response without an error has no reason either. Then the page has its own words.
  const failure = { ...result, ...failureOf(result.error ?? HttpErrorResponseModel()) };
  // The server may still make the change of the last attempt.
  if (wasSent && isRefused) remember();
  const mayStillCome = !isRefused && (!seen.now || failure.error.hasTimedOut);
  return mayStillCome ? stayInDoubt(failure) : failure;
}

/**
 * After a success, the server may still make an earlier attempt that sets another value. If so, sends
 * the newest value again, but only once, because another phone may have chosen the earlier one.
 */
async function keepValue<Data, Held>(
  { value, send, read, find }: Change<Data, Held>,
  attempt: Attempt,
): Promise<void> {
  const isRival = (one: Attempt) => one.value !== attempt.value && mayStillBeMade(one);
  let rivals = value === undefined ? [] : attempt.earlier.filter(isRival);
  for (let pause = 1_000; rivals.length > 0; pause = Math.min(2 * pause, MAX_PAUSE)) {
    await sleep(pause);
    const { data: now } = await read(QUIETLY);
    if (!isNewest(attempt)) return;
    const winner = now && !find(now) && rivals.find((one) => one.isMade(now, one.before));
    if (winner && !(await send()).error) winner.isSettled = true;
    rivals = rivals.filter(isRival);
  }
  if (isNewest(attempt)) forget(attempt);
}
