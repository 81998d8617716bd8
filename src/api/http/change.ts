import { UIMessages } from '@/core/constants/messages';
import { NO_MESSAGE, reasonOf } from '@/core/errors/reason';
import {
  errorWithMessage,
  HttpErrorResponseModel,
  type ServiceResult,
} from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { nextMoment } from '@/core/store/moment';
import type { OperationTools } from '@/core/store/operation';
import { StringUtility } from '@/core/text/StringUtility';
import {
  type Attempt,
  endDoubt,
  forget,
  isNewest,
  isObsolete,
  keepInDoubt,
  MAX_DOUBT,
  mayStillBeMade,
  startAttempt,
  stillOpen,
  withdraw,
} from './attempts';
import type { Options } from './request';
import { HttpStatusCodes, isRefusal } from './status';
import { withRetries } from './withRetries';

/**
 * Most changes only need `what`, `send`, `read` and `find`, with a `value` if they replace one, or
 * `shown` if they add something.
 */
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
  /** Reads what the server holds. Pass on the options, so that the request runs in the background. */
  read: (options?: Options) => Promise<ServiceResult<Held>>;
  /** Returns the result of the change, if the server has made it. */
  find: (now: Held, before?: Held) => Data | false | undefined;
  /**
   * Returns the data that the shopper sees, which becomes `before`. Required if the change adds
   * something, because it would be made twice if it were sent twice.
   */
  shown?: () => Held | undefined;
  /** Reads `before` from the server, because other people change the same data. */
  readsFirst?: boolean;
  /** Doesn't send the change again while an earlier attempt may still succeed. */
  waitsForLast?: boolean;
  /**
   * The server refuses a second one. Phones repeat a request by themselves if the connection breaks,
   * so a refusal can mean that the change was made. By default, only "not found" can mean that.
   */
  isUnique?: boolean;
  /** When the last run of the app sent the change, in epoch milliseconds. */
  sentAt?: number;
  /** Reads less often, because `read` signs in, and too many attempts lock the account. */
  looksRarely?: boolean;
  /** Tells the shopper that the outcome isn't known yet. */
  doubt?: string;
}

/** In milliseconds, between the first two looks. Each further pause is twice as long. */
const FIRST_PAUSE = 1_000;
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

const firstPauseOf = ({ looksRarely }: Pick<Change<unknown>, 'looksRarely'>) =>
  looksRarely ? MAX_PAUSE : FIRST_PAUSE;

type Tools = Pick<OperationTools, 'tellDoubt' | 'handOver'>;

const hashOf = (value: unknown) => StringUtility.hashCode(JSON.stringify(value));

/** A successful response contains the result, or says that there was nothing to change. */
const isSuccess = ({ data, error, status }: ServiceResult) =>
  !error && (Boolean(data) || status === HttpStatusCodes.NOT_MODIFIED);

/** A failure is reported even if newer data has arrived. */
const failureOf = (error = HttpErrorResponseModel({ message: NO_MESSAGE })) => ({
  error,
  asOf: nextMoment(),
});

/**
 * Makes a change, and finds out what became of it if the response isn't clear: the connection may
 * have broken, or the server may be slow.
 *
 * Looks at once whether the server has made the change. If it may still do so, `tellDoubt` tells the
 * shopper, and the app keeps looking until the outcome is known. If the shopper tries again meanwhile,
 * the new attempt replaces this one: it looks first, and only sends what is missing.
 */
export async function change<Data, Held = Data>(
  tools: Tools,
  details: Change<Data, Held>,
): Promise<ServiceResult<Data>> {
  const { what, value, find, shown, sentAt } = details;
  const attempt = startAttempt({
    name: hashOf(what),
    value: value === undefined ? undefined : hashOf(value),
    before: shown?.(),
    openUntil: sentAt ? [sentAt + MAX_DOUBT] : [],
    isMade: (now, before) => Boolean(find(now as Held, before as Held)),
    handOver: tools.handOver,
  });
  const result = await makeChange(tools, details, attempt);
  if (result.error) withdraw(attempt);
  else keepValue(details, attempt);
  return result;
}

/** Sends the change, unless an earlier attempt has made it or may still make it. */
async function makeChange<Data, Held>(
  tools: Tools,
  details: Change<Data, Held>,
  attempt: Attempt,
): Promise<ServiceResult<Data>> {
  const { send, read, shown, readsFirst, waitsForLast, sentAt } = details;
  const wasSent = attempt.isRepeated || sentAt !== undefined;
  let now: Held | undefined;
  if (wasSent) {
    // A change that adds something would be made twice if it were sent too early.
    const isRisky = shown || (waitsForLast && attempt.isRepeated);
    const seen = await keepLooking(details, attempt, isRisky ? PATIENCE : 0);
    if (seen.found) return seen.found;
    const mustWait = !seen.now || (waitsForLast && mayStillBeMade(attempt));
    if (mustWait) return stayInDoubt(tools, details, attempt, { error: seen.error });
    now = seen.now;
  } else if (readsFirst) {
    const { data = attempt.before, error, status } = await read();
    // Without it, the result couldn't be told from what was there before.
    if (error && !data) return { ...failureOf(error), status };
    attempt.before = data;
  }
  if (isObsolete(attempt)) return tools.handOver();
  const result = await sendFor(attempt, () => send(now, attempt.before as Held | undefined));
  return checkResult(tools, details, attempt, { result, wasSent });
}

/** Sends a request. Only if it times out, the server may still carry it out. */
async function sendFor<Data>(attempt: Attempt, send: () => Promise<ServiceResult<Data>>) {
  attempt.openUntil.push(Date.now() + MAX_DOUBT);
  const result = await send();
  if (!result.error?.hasTimedOut) attempt.openUntil.pop();
  return result;
}

/** Finds out what became of the change, unless the response is clear. */
async function checkResult<Data, Held>(
  tools: Tools,
  details: Change<Data, Held>,
  attempt: Attempt,
  { result, wasSent }: { result: ServiceResult<Data>; wasSent: boolean },
): Promise<ServiceResult<Data>> {
  const { status, error } = result;
  const isRefused = isRefusal(status);
  const mayHaveWorked = wasSent || (details.isUnique ?? status === HttpStatusCodes.NOT_FOUND);
  // "Nothing to change" can mean that the last attempt has worked.
  const isClear = isSuccess(result) && (result.data || !wasSent);
  if (attempt.hasLeft() || isClear || (isRefused && !mayHaveWorked)) return result;

  const wasCutOff = error && !status && !error.hasTimedOut;
  const seen = await (wasCutOff ? lookTwice : look)(details, attempt);
  if (seen.found) return seen.found;
  if (isSuccess(result)) return result;
  if (isObsolete(attempt)) return tools.handOver();
  // A response without an error has no reason either. Then the page has its own words.
  const failure = { ...result, ...failureOf(error ?? HttpErrorResponseModel()) };
  if (seen.now && !mayStillBeMade(attempt)) return failure;
  if (!isRefused) return stayInDoubt(tools, details, attempt, failure);
  // The shopper has to read the reason, although the server may still make the last attempt.
  keepInDoubt(attempt);
  return failure;
}

/** Tells the shopper that the outcome isn't known yet, and looks until it is. */
async function stayInDoubt<Data, Held>(
  tools: Tools,
  details: Change<Data, Held>,
  attempt: Attempt,
  failure: ServiceResult<Data>,
): Promise<ServiceResult<Data>> {
  if (isObsolete(attempt)) return tools.handOver();
  const { doubt = UIMessages.IN_DOUBT } = details;
  keepInDoubt(attempt);
  tools.tellDoubt(doubt);
  await sleep(firstPauseOf(details));
  const seen = await keepLooking(details, attempt);
  if (isObsolete(attempt)) return tools.handOver();
  if (!seen.now) {
    // The server refuses to say. What was changed may no longer exist.
    const { error, status } = seen;
    const reason = details.doubt ?? reasonOf(error);
    return { ...failureOf(errorWithMessage(reason, { status, hasTimedOut: true })), status };
  }
  endDoubt(attempt);
  if (seen.found) return seen.found;
  // The server hasn't made the change, and it no longer will.
  const error = failure.error && { ...failure.error, hasTimedOut: false };
  return { ...failure, ...failureOf(error) };
}

/**
 * Looks until the change is found, or until the server can no longer make it. This takes longer if the
 * server can't be reached, or if the app is in the background, where timers stop.
 */
async function keepLooking<Data, Held>(
  details: Change<Data, Held>,
  attempt: Attempt,
  patience = Number.POSITIVE_INFINITY,
) {
  const start = Date.now();
  for (let pause = firstPauseOf(details); ; pause = Math.min(2 * pause, MAX_PAUSE)) {
    const seen = await look(details, attempt);
    const time = Date.now() - start;
    // The server may refuse the read only for a while, or because the data no longer exists.
    const isOver = seen.now ? !mayStillBeMade(attempt) : seen.isAnswered && time >= MAX_DOUBT;
    if (seen.found || isOver || time >= patience || isObsolete(attempt)) return seen;
    await sleep(Math.min(pause, patience - time));
  }
}

/** Looks after the connection broke, and again when the server has had time to finish. */
async function lookTwice<Data, Held>(details: Change<Data, Held>, attempt: Attempt) {
  const first = details.looksRarely ? undefined : await look(details, attempt);
  if (first && (first.found || !first.now)) return first;
  await sleep(TIME_TO_FINISH);
  return look(details, attempt);
}

/** Reads what the server holds now. `found` is the result of the change, if the server has made it. */
async function look<Data, Held>({ read, find }: Change<Data, Held>, attempt: Attempt) {
  const { data: now, error, status, asOf } = await withRetries(() => read(QUIETLY));
  // The next shopper's data says nothing about this change.
  const data = now && !attempt.hasLeft() && find(now, attempt.before as Held | undefined);
  if (data) attempt.openUntil.shift();
  const isAnswered = !error || isRefusal(status);
  return { now, error, status, isAnswered, found: data ? { data, asOf } : undefined };
}

/**
 * After a success, the server may still make an earlier attempt that sets another value. If so, sends
 * the newest value again, but only once, because another phone may have chosen the earlier one.
 */
async function keepValue<Data, Held>(
  { value, send, read, find }: Change<Data, Held>,
  attempt: Attempt,
): Promise<void> {
  const findRivals = () => stillOpen(attempt).filter((one) => one.value !== attempt.value);
  let rivals = value === undefined ? [] : findRivals();
  for (let pause = FIRST_PAUSE; rivals.length > 0; pause = Math.min(2 * pause, MAX_PAUSE)) {
    await sleep(pause);
    // Wait for a newer choice, because it may fail.
    let result: ServiceResult<unknown> = isNewest(attempt) ? await read(QUIETLY) : {};
    const now = result.data as Held | undefined;
    const isLost = now && isNewest(attempt) && !find(now);
    const winner = isLost && rivals.find((one) => one.isMade(now, one.before));
    if (winner) {
      result = await sendFor(attempt, send);
      if (!result.error) winner.openUntil.shift();
    }
    // Without a connection, it isn't known whether a rival has won meanwhile.
    if (!result.error || isRefusal(result.status)) rivals = findRivals();
  }
  forget(attempt);
}
