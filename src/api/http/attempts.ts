import type { OperationTools } from '@/core/store/operation';
import { watchShopper } from '@/core/store/shopperChange';

/** In milliseconds after sending. No server makes a change later than this. */
export const MAX_DOUBT = 120_000;

/** One attempt at a change. The shopper may start another one before its outcome is known. */
export interface Attempt {
  /** The name of the change, as a hash. */
  name: number;
  /** The new value, as a hash. Missing if the change doesn't replace one. */
  value: number | undefined;
  /** What the server held before the change, as far as the app knows. */
  before: unknown;
  /** In epoch milliseconds. 0 if it wasn't sent yet. */
  sentAt: number;
  /** Whether the server has made the change. */
  isMade: (now: unknown, before: unknown) => boolean;
  handOver: OperationTools['handOver'];
  /** Whether another shopper has taken over since it started. */
  hasLeft: () => boolean;
  /** The shopper is repeating an attempt that was in doubt. */
  isRepeated?: boolean;
  /** Another attempt reports the outcome. */
  isReplaced?: boolean;
  /** Its outcome is known. */
  isSettled?: boolean;
  /** Earlier attempts at the same change that the server may still make. */
  earlier: Attempt[];
}

/** The attempts whose outcome isn't known, by the name of the change. The next attempt looks first. */
const inDoubt = new Map<number, Attempt>();

/** The last attempt at each change, by its name. */
const newest = new Map<number, Attempt>();

/** Whether the shopper who made these attempts has left. */
let hasLeft = watchShopper();

function forgetLastShopper(): void {
  if (!hasLeft()) return;
  hasLeft = watchShopper();
  inDoubt.clear();
  newest.clear();
}

/** Whether it is the last attempt at its change, and the shopper is still the same. */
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

/** Call this when no other attempt can interfere any more. */
export const forget = (attempt: Attempt): boolean => newest.delete(attempt.name);

/** When the server can no longer make the change, in epoch milliseconds. */
export function endOfDoubt(attempt: Attempt): number {
  // The phone's clock may have been set back.
  attempt.sentAt = Math.min(attempt.sentAt, Date.now());
  return attempt.sentAt + MAX_DOUBT;
}

export const mayStillBeMade = (attempt: Attempt): boolean =>
  !attempt.isSettled && Date.now() < endOfDoubt(attempt);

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
export function startAttempt(details: Omit<Attempt, 'hasLeft' | 'earlier'>): Attempt {
  const { name, value, before, isMade, handOver } = details;
  forgetLastShopper();
  const last = inDoubt.get(name);
  inDoubt.delete(name);
  // An operation may try again by itself.
  if (last && last.handOver !== handOver) replace(last);
  // If the shopper has seen the result of the last attempt, this is another change.
  const isRepeated = last && last.value === value && !(before && isMade(before, last.before));

  const former = newest.get(name);
  const attempt = {
    ...details,
    ...(isRepeated && { isRepeated, before: last.before, sentAt: last.sentAt }),
    hasLeft: watchShopper(),
    earlier: former ? [...former.earlier, former].filter(mayStillBeMade) : [],
  };
  newest.set(name, attempt);
  return attempt;
}
