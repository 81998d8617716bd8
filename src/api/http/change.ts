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
import { watchTap } from '@/core/watchTap';
import {
  type Attempt,
  endDoubt,
  isObsolete,
  keepInDoubt,
  sendFor,
  startAttempt,
  withdraw,
} from './attempts';
import { keepValue } from './keepValue';
import { firstPauseOf, keepLooking, type Lookup, look, lookTwice, withNewestData } from './lookup';
import { HttpStatusCodes, isRefusal } from './status';

/**
 * Most changes only need `what`, `send`, `read` and `find`, with a `value` if they replace one, or
 * `shown` if they add something.
 */
export interface Change<Data, Held = Data> extends Lookup<Data, Held> {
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
  /**
   * Returns the data that the shopper sees, which becomes `before`. A change that adds something needs
   * this or `waitsForLast`. Otherwise, another attempt could make it twice.
   */
  shown?: () => Held | undefined;
  /**
   * Returns newer data than `shown`, if the app has some. It becomes `before` instead, and `shown` only
   * tells whether the shopper is trying again.
   */
  newest?: () => Held | undefined;
  /** Reads `before` from the server, because other people change the same data. */
  readsFirst?: boolean;
  /** Doesn't send the change again while an earlier attempt may still succeed. */
  waitsForLast?: boolean;
  /**
   * The server refuses a second one. Browsers repeat a request by themselves if the connection breaks,
   * so a refusal can mean that the change was made. By default, only "not found" can mean that.
   */
  isUnique?: boolean;
  /** Tells the shopper that the outcome isn't known yet. */
  doubt?: string;
}

/** In milliseconds. How long another attempt waits for the outcome of the last one. */
const PATIENCE = 10_000;

type Tools = Pick<OperationTools, 'hasLeft' | 'tellDoubt' | 'handOver'>;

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
  // An earlier step of the operation may have taken so long that another shopper has signed in.
  if (tools.hasLeft()) return tools.handOver();
  const { what, value, find, shown, newest = shown } = details;
  const attempt = startAttempt({
    name: hashOf(what),
    value: value === undefined ? undefined : hashOf(value),
    before: newest?.(),
    shown: shown?.(),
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
  const { send, read, shown, readsFirst, waitsForLast } = details;
  const isTooLate = watchTap();
  let now: Held | undefined;
  if (attempt.isRepeated) {
    // A change that adds something would be made twice if it were sent too early.
    const isRisky = shown || waitsForLast;
    const seen = await keepLooking(details, attempt, isRisky ? PATIENCE : 0);
    if (seen.found) return seen.found;
    const mustWait = !seen.now || ((waitsForLast || isTooLate()) && !seen.isFinal);
    if (mustWait) return stayInDoubt(tools, details, attempt, { error: seen.error });
    now = seen.now;
  } else if (readsFirst) {
    const { data = attempt.before, error, status } = await read();
    // Without it, the result couldn't be told from what was there before.
    if (error && !data) return { ...failureOf(error), status };
    attempt.before = data;
  }
  if (isObsolete(attempt)) return tools.handOver();
  if (isTooLate()) return failureOf(errorWithMessage(UIMessages.NO_CONNECTION));
  const result = await sendFor(attempt, () => send(now, attempt.before as Held | undefined));
  return checkResult(tools, details, attempt, result);
}

/** Finds out what became of the change, unless the response is clear. */
async function checkResult<Data, Held>(
  tools: Tools,
  details: Change<Data, Held>,
  attempt: Attempt,
  result: ServiceResult<Data>,
): Promise<ServiceResult<Data>> {
  const { status, error } = result;
  const { isRepeated } = attempt;
  const isRefused = isRefusal(status);
  const mayHaveWorked = isRepeated || (details.isUnique ?? status === HttpStatusCodes.NOT_FOUND);
  // "Nothing to change" can mean that the last attempt has worked.
  const isClear = isSuccess(result) && (result.data || !isRepeated);
  if (attempt.hasLeft() || isClear || (isRefused && !mayHaveWorked)) return result;

  const wasCutOff = error && !status && !error.hasTimedOut;
  const seen = await (wasCutOff ? lookTwice : look)(details, attempt);
  if (seen.found) return seen.found;
  if (isSuccess(result)) return result;
  if (isObsolete(attempt)) return tools.handOver();
  // A response without an error has no reason either. Then the page has its own words.
  const failure = { ...result, ...failureOf(error ?? HttpErrorResponseModel()) };
  if (seen.now && seen.isFinal) return failure;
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
  if (isObsolete(attempt)) return tools.handOver();
  const seen = await keepLooking(details, attempt);
  // The doubt goes on while this reads, so that another attempt doesn't make the change twice.
  const found = seen.found && (await withNewestData(details, attempt, seen.found));
  if (isObsolete(attempt)) return tools.handOver();
  if (!seen.now) {
    // The server refuses to say. What was changed may no longer exist.
    const { error, status } = seen;
    const reason = details.doubt ?? reasonOf(error);
    return { ...failureOf(errorWithMessage(reason, { status, hasTimedOut: true })), status };
  }
  endDoubt(attempt);
  if (found) return found;
  // The server hasn't made the change, and it no longer will.
  const error = failure.error && { ...failure.error, hasTimedOut: false };
  return { ...failure, ...failureOf(error) };
}
