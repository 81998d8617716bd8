import type { ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { type Attempt, forget, isNewest, sendFor, stillOpen } from './attempts';
import { FIRST_PAUSE, IN_BACKGROUND, type Lookup, longer } from './lookup';
import { isRefusal } from './status';

interface Choice<Data, Held> extends Lookup<Data, Held> {
  value?: unknown;
  send: () => Promise<ServiceResult<Data>>;
}

/**
 * After a success, the server may still make an earlier attempt that sets another value. If so, sends
 * the newest value again, but only once, because another phone may have chosen the earlier one.
 */
export async function keepValue<Data, Held>(
  { value, send, read, find }: Choice<Data, Held>,
  attempt: Attempt,
): Promise<void> {
  const findRivals = () => stillOpen(attempt).filter((one) => one.value !== attempt.value);
  let rivals = value === undefined ? [] : findRivals();
  for (let pause = FIRST_PAUSE; rivals.length > 0; pause = longer(pause)) {
    await sleep(pause);
    // Found before reading, because the response can be minutes old if the app was in the background.
    const nextRivals = findRivals();
    // A newer choice may be under way. If it fails, this one counts again.
    const reading = isNewest(attempt) ? await read(IN_BACKGROUND) : {};
    const now = isNewest(attempt) && reading.data;
    const winner = now && !find(now) && rivals.find((one) => one.isMade(now, one.before));
    const { error, status } = winner ? await sendFor(attempt, send) : reading;
    if (winner && !error) winner.openUntil.shift();
    // Without a response, a rival may have won unnoticed, so keep it even if its time is over.
    if (!error || isRefusal(status)) rivals = winner ? findRivals() : nextRivals;
  }
  forget(attempt);
}
