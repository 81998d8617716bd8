import type { ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { type Attempt, closeOldest, isObsolete, MAX_DOUBT, mayStillBeMade } from './attempts';
import type { Options } from './request';
import { isRefusal } from './status';
import { withRetries } from './withRetries';

/** Tells how to find out whether the server has made a change. */
export interface Lookup<Data, Held = Data> {
  /** Reads what the server holds. Pass on the options, so that the request runs in the background. */
  read: (options?: Options) => Promise<ServiceResult<Held>>;
  /** Returns the result of the change, if the server has made it. */
  find: (now: Held, before?: Held) => Data | false | undefined;
  /** Reads less often, because `read` signs in, and too many attempts lock the account. */
  looksRarely?: boolean;
}

/** In milliseconds, between the first two looks. */
export const FIRST_PAUSE = 1_000;
/** The longest pause between two looks, in milliseconds. */
const MAX_PAUSE = 30_000;
/** In milliseconds. Most servers finish a request in this time. */
const TIME_TO_FINISH = 2_000;
/** The page tells about a doubt, so there is no alert if a look times out. */
export const IN_BACKGROUND: Options = { inBackground: true };
/** Until the page has told about the doubt, the shopper is waiting, so a look times out earlier. */
const WHILE_WAITING: Options = { ...IN_BACKGROUND, timeout: 10_000 };

export const firstPauseOf = ({ looksRarely }: { looksRarely?: boolean }): number =>
  looksRarely ? MAX_PAUSE : FIRST_PAUSE;

/** Returns the pause after this one. */
export const longer = (pause: number): number => Math.min(2 * pause, MAX_PAUSE);

/**
 * Looks until the change is found, or until the server can no longer make it. This takes longer if the
 * server can't be reached, or if the app is in the background, where timers stop.
 */
export async function keepLooking<Data, Held>(
  details: Lookup<Data, Held>,
  attempt: Attempt,
  patience = Number.POSITIVE_INFINITY,
) {
  const start = Date.now();
  const options = patience === Number.POSITIVE_INFINITY ? IN_BACKGROUND : WHILE_WAITING;
  for (let pause = firstPauseOf(details); ; pause = longer(pause)) {
    const timeBefore = Date.now() - start;
    const seen = await look(details, attempt, options);
    const time = Date.now() - start;
    const isAnswered = !seen.error || isRefusal(seen.status);
    // A response without data can be temporary, or mean that the data no longer exists.
    const isOver = seen.now ? seen.isFinal : isAnswered && time >= MAX_DOUBT;
    // The server may have made the change while a slow response was on its way.
    const isOutOfPatience = (seen.now ? timeBefore : time) >= patience;
    if (seen.found || isOver || isOutOfPatience || isObsolete(attempt)) return seen;
    await sleep(Math.min(pause, patience - time));
    if (isObsolete(attempt)) return seen;
  }
}

/** Looks after the connection broke, and again when the server has had time to finish. */
export async function lookTwice<Data, Held>(details: Lookup<Data, Held>, attempt: Attempt) {
  const first = details.looksRarely ? undefined : await look(details, attempt);
  if (first && (first.found || !first.now)) return first;
  await sleep(TIME_TO_FINISH);
  return look(details, attempt);
}

async function readNow<Data, Held>(
  { read, find }: Lookup<Data, Held>,
  attempt: Attempt,
  options: Options,
) {
  // Asked before reading, because the response can be minutes old if the app was in the background.
  const isFinal = !mayStillBeMade(attempt);
  const hasEnded = () => isObsolete(attempt);
  const { data: now, error, status, asOf } = await withRetries(() => read(options), hasEnded);
  // The next shopper's data says nothing about this change.
  const data = now && !attempt.hasLeft() && find(now, attempt.before as Held | undefined);
  return { now, error, status, isFinal, found: data ? { data, asOf } : undefined };
}

/** Reads what the server holds now. `found` is the result of the change, if the server has made it. */
export async function look<Data, Held>(
  details: Lookup<Data, Held>,
  attempt: Attempt,
  options = WHILE_WAITING,
) {
  const seen = await readNow(details, attempt, options);
  // The last attempt may have added less. Once it is made, the rest can be sent.
  const isLastMade = seen.now !== undefined && attempt.isLastMade?.(seen.now, attempt.before);
  if (seen.found || isLastMade) closeOldest(attempt);
  if (isLastMade) attempt.isLastMade = undefined;
  return seen;
}

/**
 * Reads a change again that was found after a doubt. The page may have loaded the data after that look
 * was sent, but before the change was made. Only data that was requested later replaces it.
 */
export async function withNewestData<Data, Held>(
  details: Lookup<Data, Held>,
  attempt: Attempt,
  found: ServiceResult<Data>,
): Promise<ServiceResult<Data>> {
  return found.asOf ? ((await readNow(details, attempt, IN_BACKGROUND)).found ?? found) : found;
}
