import type { ServiceResult } from '@/core/errors/requestError';
import type { OperationTools } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';

/** In milliseconds after sending. No server makes a change later than this, except for orders. */
export const MAX_DOUBT = 120_000;

/** One attempt at a change. The shopper may start another one before its outcome is known. */
export interface Attempt {
  /** The name of the change, as a hash. */
  name: number;
  /** The new value, as a hash. Missing if the change doesn't replace one. */
  value: number | undefined;
  /** What the server held before the change, as far as the app knows. */
  before: unknown;
  /**
   * Until when the server may carry out each request that has no response yet, in epoch milliseconds.
   * Includes the requests of the attempts that this one repeats.
   */
  openUntil: number[];
  /** Whether the server has made the change. */
  isMade: (now: unknown, before: unknown) => boolean;
  handOver: OperationTools['handOver'];
  /** Whether another shopper has taken over since it started. */
  hasLeft: () => boolean;
  /** The shopper is repeating an attempt that was in doubt. */
  isRepeated?: boolean;
  /** Like `isMade`, for the repeated attempt. It may have added less than this one is to add. */
  isLastMade?: Attempt['isMade'];
  /** Another attempt reports the outcome. */
  isReplaced?: boolean;
  /** The attempt before this one. */
  former?: Attempt;
}

/** The attempts whose outcome isn't known, by the name of the change. The next attempt looks first. */
const inDoubt = new Map<number, Attempt>();

/** The last attempt at each change that hasn't failed, by its name. */
const newest = new Map<number, Attempt>();

/** Whether the shopper who made these attempts has left. */
let hasLeft = watchShopper();

function forgetLastShopper(): void {
  if (!hasLeft()) return;
  hasLeft = watchShopper();
  inDoubt.clear();
  newest.clear();
}

/** Whether no later attempt at the same change counts, and the shopper is still the same. */
export const isNewest = (attempt: Attempt): boolean =>
  !attempt.hasLeft() && newest.get(attempt.name) === attempt;

/**
 * Whether its outcome no longer matters: another attempt reports it, the shopper has chosen another
 * value, or another shopper has taken over.
 */
export const isObsolete = (attempt: Attempt): boolean =>
  attempt.hasLeft() ||
  attempt.isReplaced === true ||
  (attempt.value !== undefined && !isNewest(attempt));

/** Whether the server may still make the change. */
export function mayStillBeMade(attempt: Attempt): boolean {
  const now = Date.now();
  attempt.openUntil = attempt.openUntil
    // The phone's clock may have been set back.
    .map((end) => Math.min(end, now + MAX_DOUBT))
    .filter((end) => end > now);
  return attempt.openUntil.length > 0;
}

/** This attempt and earlier ones at the same change, if the server may still make them. */
export const stillOpen = (attempt: Attempt): Attempt[] =>
  [attempt, ...(attempt.former ? stillOpen(attempt.former) : [])].filter(mayStillBeMade);

/**
 * Call this when the server has made a change whose response is missing. If several requests for the
 * same value are open, it was the oldest one, and the server may still carry out the others.
 */
export function closeOldest(attempt: Attempt): void {
  const sameValue = stillOpen(attempt).filter(({ value }) => value === attempt.value);
  sameValue.at(-1)?.openUntil.shift();
}

/** Forgets an attempt that has succeeded, unless the server may still make an earlier one. */
export function forget(attempt: Attempt): void {
  if (isNewest(attempt) && stillOpen(attempt).length === 0) newest.delete(attempt.name);
}

/** Lets the attempt before a failed one count again. */
export function withdraw(attempt: Attempt): void {
  const { name, former } = attempt;
  if (!isNewest(attempt) || mayStillBeMade(attempt)) return;
  if (former) newest.set(name, former);
  else newest.delete(name);
}

function replace(attempt: Attempt): void {
  attempt.isReplaced = true;
  attempt.handOver();
}

/** Keeps an attempt whose outcome isn't known, so that the next one continues it. */
export function keepInDoubt(attempt: Attempt): void {
  const last = inDoubt.get(attempt.name);
  if (last) replace(last);
  inDoubt.set(attempt.name, attempt);
}

export const endDoubt = (attempt: Attempt): boolean => inDoubt.delete(attempt.name);

/**
 * Starts an attempt, and ends the last one if it is in doubt. If the shopper is repeating that one,
 * the new attempt continues it, so it counts as sent.
 */
export function startAttempt({
  shown,
  ...details
}: Omit<Attempt, 'openUntil' | 'hasLeft' | 'former'> & { shown: unknown }): Attempt {
  const { name, value, handOver } = details;
  forgetLastShopper();
  const last = inDoubt.get(name);
  inDoubt.delete(name);
  // An operation may try again by itself.
  if (last && last.handOver !== handOver) replace(last);
  // If the shopper has seen the result of the last attempt, this is another change.
  const isRepeated = last && last.value === value && !(shown && last.isMade(shown, last.before));

  const attempt = {
    ...details,
    openUntil: [],
    // The requests now belong to this attempt.
    ...(isRepeated && {
      isRepeated,
      isLastMade: last.isLastMade ?? last.isMade,
      before: last.before,
      openUntil: last.openUntil.splice(0),
    }),
    hasLeft: watchShopper(),
    former: newest.get(name),
  };
  newest.set(name, attempt);
  return attempt;
}

/** Sends a request. If it times out, it stays open. */
export async function sendFor<Data>(attempt: Attempt, send: () => Promise<ServiceResult<Data>>) {
  attempt.isLastMade = undefined;
  attempt.openUntil.push(Date.now() + MAX_DOUBT);
  const result = await send();
  if (!result.error?.hasTimedOut) attempt.openUntil.pop();
  return result;
}
