import { UIMessages } from '@/core/constants/messages';
import { NO_MESSAGE } from '@/core/errors/reason';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { nextMoment } from '@/core/store/moment';
import type { OperationTools } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';
import { StringUtility } from '@/core/text/StringUtility';
import { HttpStatusCodes, isRefusal } from './status';
import { withRetries } from './withRetries';

export interface Change<Data, Held = Data> {
  /**
   * Names the change. Attempts with the same name and `value` are attempts at the same change. Only
   * hashes are kept.
   */
  what: unknown[];
  /** The new value, if the change replaces one. A newer value replaces the one of an earlier attempt. */
  value?: unknown;
  /** The server can't replace the new value by the one of an earlier attempt. */
  isFinal?: boolean;
  /** If an earlier attempt may have made a part of the change, `now` and `before` tell how much. */
  send: (now?: Held, before?: Held) => Promise<ServiceResult<Data>>;
  /** Reads what the server holds. */
  read: () => Promise<ServiceResult<Held>>;
  /** Returns the result of the change, if the server has made it. */
  find: (now: Held, before?: Held) => Data | false | undefined;
  /**
   * What the shopper sees, which becomes `before`. Required if the change adds something, because it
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
  /** In milliseconds, between the first two looks. Each further pause is twice as long. */
  firstPause?: number;
  /** Tells the shopper that the outcome isn't known yet. */
  doubt?: string;
}

/** In milliseconds after sending. No server makes a change later than this. */
export const MAX_DOUBT = 120_000;
/** In milliseconds. How long another attempt waits for the outcome of the last one. */
const PATIENCE = 10_000;
/** In milliseconds. Most servers finish a request in this time. */
const TIME_TO_FINISH = 2_000;
/** The longest pause between two looks, in milliseconds. */
const MAX_PAUSE = 30_000;

interface Attempt {
  value: number;
  before: unknown;
  /** In epoch milliseconds. */
  sentAt: number;
  hasLeft: () => boolean;
  handOver: OperationTools['handOver'];
  /** Whether the server holds the value of this attempt, or of one before it that is in doubt too. */
  isHeld: (now: unknown) => boolean;
  /** The outcome is known. */
  isSettled?: boolean;
}

/** The attempts whose outcome isn't known, by the hash of the change's name. */
const inDoubt = new Map<number, Attempt>();

/** The last attempt to replace each value, by the same hash. Earlier ones no longer matter. */
const newest = new Map<number, Attempt>();

const hashOf = (value: unknown = '') => StringUtility.hashCode(JSON.stringify(value));

/** A successful response contains the result, or says that there was nothing to change. */
const isSuccess = ({ data, error, status }: ServiceResult) =>
  !error && (Boolean(data) || status === HttpStatusCodes.NOT_MODIFIED);

/** However recent the stored data is, a failure is news. */
const failureOf = (error = HttpErrorResponseModel({ message: NO_MESSAGE })) => ({
  error,
  asOf: nextMoment(),
});

/** Ends the last attempt, if it is in doubt. Returns it if the shopper is repeating it now. */
function takeOver<Data, Held>({
  what,
  value,
  find,
  shown,
}: Change<Data, Held>): Attempt | undefined {
  const key = hashOf(what);
  const last = inDoubt.get(key);
  if (!last) return undefined;
  inDoubt.delete(key);
  last.handOver();
  const seen = shown?.();
  // The shopper has seen the result of the last attempt, so this is another change.
  const isSeen = seen && find(seen, last.before as Held);
  return last.hasLeft() || last.value !== hashOf(value) || isSeen ? undefined : last;
}

async function makeChange<Data, Held>(
  { tellDoubt, handOver }: Pick<OperationTools, 'tellDoubt' | 'handOver'>,
  details: Change<Data, Held>,
): Promise<ServiceResult<Data>> {
  const { what, value, send, read, find, shown, isShared, isCostly, isUnique, sentAt } = details;
  const { firstPause = 1_000, doubt = UIMessages.IN_DOUBT } = details;
  const hasLeft = watchShopper();
  const open = takeOver(details);
  const last = open ?? (sentAt ? { sentAt, before: undefined } : undefined);
  const present = last || !isShared ? undefined : await read();
  const before = (last ? last.before : (present?.data ?? shown?.())) as Held | undefined;
  // Without it, the result couldn't be told from what was there before.
  if (present?.error && !before) return { ...failureOf(present.error), status: present.status };
  const former = newest.get(hashOf(what));
  const earlier = former?.isSettled ? undefined : former;
  const attempt: Attempt = {
    value: hashOf(value),
    before,
    sentAt: last?.sentAt ?? 0,
    hasLeft,
    handOver,
    isHeld: (held) => Boolean(find(held as Held, before) || earlier?.isHeld(held)),
  };
  if (value !== undefined) newest.set(hashOf(what), attempt);
  const isReplaced = () => value !== undefined && newest.get(hashOf(what)) !== attempt;
  const endOfDoubt = () => attempt.sentAt + MAX_DOUBT;

  async function look() {
    const { data: now, error, asOf } = await withRetries(read);
    // The next shopper's data says nothing about this change.
    const data = now && !hasLeft() && find(now, before);
    return { now, error, found: data ? { data, asOf } : undefined };
  }

  async function lookUntil(end: number, isOver = hasLeft) {
    for (let pause = firstPause; ; pause = Math.min(2 * pause, MAX_PAUSE)) {
      const seen = await look();
      const rest = end - Date.now();
      if (seen.found || rest <= 0 || isOver()) return seen;
      await sleep(Math.min(pause, rest));
    }
  }

  /** Keeps the attempt, so that the next one looks first. */
  function remember() {
    inDoubt.get(hashOf(what))?.handOver();
    inDoubt.set(hashOf(what), attempt);
  }

  async function stayInDoubt(failure: ServiceResult<Data>): Promise<ServiceResult<Data>> {
    if (hasLeft()) return handOver();
    remember();
    tellDoubt(doubt);
    await sleep(firstPause);
    const isOver = () => hasLeft() || inDoubt.get(hashOf(what)) !== attempt;
    const { found, now } = await lookUntil(endOfDoubt(), isOver);
    if (isOver()) return handOver();
    if (!found && !now) {
      const raw = { data: { message: doubt } };
      return failureOf(HttpErrorResponseModel({ hasTimedOut: true, raw }));
    }
    inDoubt.delete(hashOf(what));
    return found ?? { ...failure, ...failureOf(failure.error) };
  }

  let now: Held | undefined;
  if (last) {
    // What adds something would be made twice if it were sent too early.
    const patience = shown || (isCostly && open) ? PATIENCE : 0;
    const seen = await lookUntil(Math.min(Date.now() + patience, endOfDoubt()));
    if (seen.found) return seen.found;
    const mayStillCome = !seen.now || (isCostly && Date.now() < endOfDoubt());
    if (mayStillCome) return stayInDoubt({ error: seen.error });
    now = seen.now;
  }
  // Never make the change for the next shopper.
  if (hasLeft()) return handOver();
  attempt.sentAt = Date.now();
  const result = await send(now, before);
  const mayHaveWorked = last || (isUnique ?? result.status === HttpStatusCodes.NOT_FOUND);
  const isFinal = isRefusal(result.status) && !mayHaveWorked;
  // "Nothing to change" can mean that the last attempt has worked.
  const isClear = isSuccess(result) && (result.data || !last);
  if (hasLeft() || isClear || isFinal) return result;

  let seen = await look();
  const wasCutOff = !result.status && !result.error?.hasTimedOut;
  if (wasCutOff && seen.now && !seen.found) {
    // The server may not have finished yet.
    await sleep(TIME_TO_FINISH);
    seen = await look();
  }
  if (seen.found) return seen.found;
  if (isSuccess(result)) return result;
  if (isReplaced()) return handOver();
  // A response without an error has no reason either. Then the page has its own words.
  const failure = { ...result, ...failureOf(result.error ?? HttpErrorResponseModel()) };
  // The server may still make the change of the last attempt.
  if (last && isRefusal(result.status)) remember();
  const mayStillCome = !seen.now || failure.error.hasTimedOut;
  return isRefusal(result.status) || !mayStillCome ? failure : stayInDoubt(failure);
}

/**
 * Sends a value again if the server replaces it by an earlier one, whose attempt was still in doubt
 * when the shopper chose the new value.
 */
async function keepValue<Data, Held>(
  { what, send, read, find }: Change<Data, Held>,
  former: Attempt,
): Promise<void> {
  const attempt = newest.get(hashOf(what));
  const isOver = () => attempt?.hasLeft() || newest.get(hashOf(what)) !== attempt;
  const end = former.sentAt + MAX_DOUBT;
  for (let pause = 1_000; Date.now() < end; pause = Math.min(2 * pause, MAX_PAUSE)) {
    await sleep(pause);
    if (isOver()) return;
    const { data: now } = await read();
    // Any other value is a newer choice, such as from another phone.
    if (now && !isOver() && !find(now) && former.isHeld(now)) await send();
  }
}

/**
 * Makes a change, and finds out what became of it if the response isn't clear: the connection may
 * have broken, or the server may be slow.
 *
 * Looks at once whether the server has made the change. If it may still do so, `tellDoubt` tells the
 * shopper, and the app keeps looking for two minutes. If the shopper tries again meanwhile, the new
 * attempt replaces this one: it looks first, and only sends what is missing.
 */
export async function change<Data, Held = Data>(
  tools: Pick<OperationTools, 'tellDoubt' | 'handOver'>,
  details: Change<Data, Held>,
): Promise<ServiceResult<Data>> {
  const { what, value, isFinal } = details;
  const former = newest.get(hashOf(what));
  const result = await makeChange(tools, details);
  const own = newest.get(hashOf(what));
  if (own) own.isSettled = true;
  const mayReturn = former && !former.isSettled && former.value !== hashOf(value) && !isFinal;
  if (mayReturn && !result.error) keepValue(details, former);
  return result;
}
