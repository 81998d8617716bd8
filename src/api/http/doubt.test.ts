/*
 * Runs `change` against a pretend server, whose state is `volume`, on a fake clock that tests move
 * with `pass` and `stopTimersFor`. `setVolume` starts a change with a given answer or, without
 * one, lets the server make it; `read` and `find` then tell whether it was made. Where the answer
 * leaves the outcome open, a test assigns `volume` itself at the moment the server makes the
 * change late. The seconds between the steps matter, because attempts to change the same thing
 * affect one another until their time is over.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { nextMoment } from '@/core/store/moment';
import { changeShopper } from '@/core/store/shopperChange';
import { type Change, change } from './change';
import type { Options } from './request';

const SECOND = 1_000;
const MINUTE = 60 * SECOND;
/**
 * Neither this nor `BREAK` has a status, because no response came. So the server may still make
 * the change.
 */
const TIMEOUT = { error: HttpErrorResponseModel({ hasTimedOut: true }) };
const REFUSAL = { status: 404, error: HttpErrorResponseModel({ status: 404 }) };
const OVERLOAD = { status: 503, error: HttpErrorResponseModel({ status: 503 }) };
const BREAK = { error: HttpErrorResponseModel() };

/** What the server holds. */
let volume = 0;
let reads = 0;
let isOnline = true;

beforeEach(() => {
  // This also replaces `Date`, so the times that the lookups take from `Date.now()` move together
  // with the timers.
  vi.useFakeTimers();
  changeShopper();
  volume = 0;
  reads = 0;
  isOnline = true;
});
// Also discards fake timers that are still waiting, so a lookup left over from one test doesn't
// wake up in the next.
afterEach(() => vi.useRealTimers());

/**
 * The async variant lets promises settle between timers. The lookups need that, because they
 * sleep, read and sleep again.
 */
const pass = (time: number) => vi.advanceTimersByTimeAsync(time);
/** As on a phone while the app is in the background. */
const stopTimersFor = (time: number) => vi.setSystemTime(Date.now() + time);
/**
 * `handOver` returns a promise that stays pending, so a test checks the mock instead of waiting
 * for the result of a change that was handed over.
 */
const newTools = () => ({
  hasLeft: () => false,
  tellDoubt: vi.fn(),
  handOver: vi.fn(() => new Promise<never>(() => {})),
});
const read = async (_options?: Options): Promise<ServiceResult<{ volume: number }>> => {
  reads += 1;
  return isOnline ? { data: { volume } } : BREAK;
};

/** The response takes a second to arrive. */
async function readWithDelay() {
  // Taken before the delay, so the response doesn't contain what the server changes during that
  // second.
  const data = { volume };
  await sleep(SECOND);
  return { data };
}

/** Sets the volume. By default, the server does so at once. */
function setVolume(
  value: number,
  answer?: ServiceResult<number>,
  tools = newTools(),
  details: Partial<Change<number, { volume: number }>> = { value },
) {
  const send = vi.fn(async (): Promise<ServiceResult<number>> => {
    // With an answer, `volume` stays as it is, even if the answer is a timeout. The test decides
    // whether and when the server makes the change.
    if (answer) return answer;
    volume = value;
    return { data: value };
  });
  // Returns the value itself, for example 2 once the volume is 2. A 0 would count as not found, so
  // use another value where a change has to be found.
  const find = (now: { volume: number }) => now.volume === value && value;
  // The details come last, so they can replace `read` and `find`. They also replace the default `{
  // value }` as a whole, so a test that passes its own must repeat `value` if the choice is to be
  // kept.
  const result = change(tools, { what: ['volume'], send, read, find, ...details });
  return { result, send, tools };
}

test.each([
  [2, 3],
  // The shopper has repeated the first choice before making another one.
  [1, 2],
])(
  'the last of several choices wins, even if the server makes the first one later: 1, %i, %i',
  async (second, last) => {
    // Not awaited, because the result comes only when the doubt ends, and the fake clock has to be
    // moved for that.
    setVolume(1, TIMEOUT);
    await pass(5 * SECOND);
    await setVolume(second).result;
    await pass(5 * SECOND);
    await setVolume(last).result;
    await pass(20 * SECOND);
    // The first choice arrives 20 seconds after the last one succeeded. `keepValue` pauses for 1,
    // 2, 4, 8 and 16 seconds, so it looks after 1, 3, 7 and 15 seconds in vain and meets the 1
    // after 31 seconds.
    volume = 1;
    await pass(MINUTE);
    expect(volume).toBe(last);
  },
);

test('a choice also wins over an earlier one after the next choice has failed', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  await setVolume(2).result;
  // While the 3 is under way, the 2 isn't the newest choice. Once the 3 has failed, the 2 counts
  // again, so its `keepValue` must still be running.
  expect(await setVolume(3, OVERLOAD).result).toMatchObject(OVERLOAD);
  volume = 1;
  await pass(MINUTE);
  expect(volume).toBe(2);
});

test('a choice also wins over one that the server made while the app was in the background', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  await setVolume(2).result;
  stopTimersFor(5 * MINUTE);
  volume = 1;
  // By now the time of the first attempt is over. But a look without a response proves nothing, so
  // `keepValue` keeps the rival until a look succeeds.
  isOnline = false;
  await pass(MINUTE);
  isOnline = true;
  await pass(MINUTE);
  expect(volume).toBe(2);
});

test('a choice also wins over an earlier one that seemed to be made already', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  await setVolume(2).result;
  await pass(100 * SECOND);
  const { result } = setVolume(1, TIMEOUT);
  // The server makes the first choice, and the same one again a minute later.
  volume = 1;
  // Two attempts for 1 are open, and seeing the volume 1 proves just one of them. So a look closes
  // only the oldest, and the other one can still arrive, here 165 seconds after the start (5 + 100
  // + 60).
  expect(await result).toMatchObject({ data: 1 });
  await setVolume(2).result;
  await pass(MINUTE);
  volume = 1;
  await pass(MINUTE);
  expect(volume).toBe(2);
});

test('doesn’t undo what another phone has chosen since', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  await setVolume(2).result;
  // 5 is neither the newest choice nor the value of an open attempt, so `keepValue` finds no
  // winner to replace.
  volume = 5;
  await pass(3 * MINUTE);
  expect(volume).toBe(5);
  // If the other phone chooses the earlier value, it can't be told from the late change.
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  const { result, send } = setVolume(2);
  await result;
  for (let times = 0; times < 9; times += 1) {
    volume = 1;
    await pass(10 * SECOND);
  }
  // One call is the choice itself and the other its single repetition. After that, the rival's
  // time is removed, so the remaining resets to 1 are left alone.
  expect(send).toHaveBeenCalledTimes(2);
});

test('never repeats a change that doesn’t replace a value, such as a cancellation', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  // The empty details leave out `value`, so `keepValue` starts without rivals and sends nothing
  // again.
  await setVolume(0, undefined, newTools(), {}).result;
  volume = 1;
  await pass(3 * MINUTE);
  expect(volume).toBe(1);
});

test('doesn’t send an earlier choice again after a newer one', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  // Looks first, which takes a while.
  const again = setVolume(1);
  // Starts while the repeated 1 is still looking. When that look ends, the 1 is no longer the
  // newest choice and must be dropped.
  await setVolume(2).result;
  await pass(MINUTE);
  expect(again.send).not.toHaveBeenCalled();
  expect(volume).toBe(2);
});

test.each([
  ['after', async (result: Promise<unknown>) => void (await result)],
  ['during', async () => {}],
])('doesn’t send anything for a shopper who signs in %s the last choice', async (_, wait) => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  const { result, send } = setVolume(2);
  await wait(result);
  changeShopper();
  await result;
  volume = 1;
  await pass(3 * MINUTE);
  expect(send).toHaveBeenCalledTimes(1);
  // The attempts of the previous shopper must not count as rivals of this choice. Otherwise
  // `keepValue` would go on reading for them.
  await setVolume(4).result;
  reads = 0;
  await pass(3 * MINUTE);
  expect(reads).toBe(0);
});

test('doesn’t take the data of a shopper who signs in meanwhile for the result', async () => {
  const readForNext = async () => {
    // The shopper changes while the read is under way, and the data holds exactly the value that
    // `find` looks for. Only the check of `hasLeft` after the response keeps it from being taken
    // for the result.
    changeShopper();
    return { data: { volume: 1 } };
  };
  const { tools } = setVolume(1, BREAK, newTools(), { value: 1, read: readForNext });
  await pass(5 * SECOND);
  expect(tools.handOver).toHaveBeenCalledOnce();
});

test('an operation that makes the same change twice isn’t ended by its own first attempt', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  // Sharing the tools makes both of the following changes part of one operation, unlike the
  // attempt above.
  const tools = newTools();
  expect(await setVolume(1, REFUSAL, tools).result).toMatchObject(REFUSAL);
  expect(await setVolume(1, undefined, tools).result).toMatchObject({ data: 1 });
  expect(tools.handOver).not.toHaveBeenCalled();
});

test.each([true, false])(
  'stops reading for an attempt as soon as another one replaces it, even in an outage: %s',
  async (isOutage) => {
    const details = { shown: () => ({ volume: 0 }) };
    isOnline = !isOutage;
    setVolume(1, TIMEOUT, newTools(), details);
    await pass(6.5 * SECOND);
    isOnline = true;
    volume = 1;
    await setVolume(1, undefined, newTools(), details).result;
    // From here on, a read could only come from the replaced attempt. Its loop has to notice the
    // replacement after a pause, and also between retries during an outage.
    reads = 0;
    await pass(MINUTE);
    expect(reads).toBe(0);
  },
);

test('a doubt ends after two minutes, even if the clock is set back', async () => {
  const { result } = setVolume(1, TIMEOUT);
  const hasEnded = vi.fn();
  result.then(hasEnded);
  await pass(5 * SECOND);
  // A deadline two minutes after sending, compared with this clock alone, would pass only after 62
  // minutes.
  vi.setSystemTime(Date.now() - 60 * MINUTE);
  await pass(3 * MINUTE);
  const error = expect.objectContaining({ hasTimedOut: false });
  expect(hasEnded).toHaveBeenCalledWith(expect.objectContaining({ error }));
});

test.each([
  ['a server error', OVERLOAD],
  ['a broken connection', BREAK],
])('%s doesn’t end the doubt about an earlier attempt', async (_, answer) => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  const { result, tools } = setVolume(1, answer);
  await pass(20 * SECOND);
  expect(tools.tellDoubt).toHaveBeenCalledOnce();
  // The server makes the first attempt, 25 seconds after it was sent. The second one still gets
  // this as its result, because both set the same value.
  volume = 1;
  await pass(MINUTE);
  expect(await result).toMatchObject({ data: 1 });
});

test.each([false, true])(
  'finds a change that the server makes a second after the connection broke, even if it looks rarely: %s',
  async (looksRarely) => {
    const { result } = setVolume(1, BREAK, newTools(), { value: 1, looksRarely });
    setTimeout(() => {
      volume = 1;
    }, SECOND);
    await pass(5 * SECOND);
    expect(await result).toMatchObject({ data: 1 });
    // `lookTwice` skips the look at once and reads after 2 seconds, when the change made after 1
    // second is there. Without `looksRarely`, the first look sees 0 and the second one finds the
    // 1.
    if (looksRarely) expect(reads).toBe(1);
  },
);

test('reports soon after an outage that a change hasn’t been made', async () => {
  isOnline = false;
  const { result, tools } = setVolume(1, BREAK);
  const hasEnded = vi.fn();
  result.then(hasEnded);
  await pass(10 * SECOND);
  expect(tools.tellDoubt).toHaveBeenCalledOnce();
  isOnline = true;
  await pass(20 * SECOND);
  expect(hasEnded).toHaveBeenCalledWith(expect.objectContaining({ error: expect.anything() }));
});

test('keeps looking after minutes in the background, until the server can be reached', async () => {
  const { result } = setVolume(1, TIMEOUT);
  const hasEnded = vi.fn();
  result.then(hasEnded);
  await pass(5 * SECOND);
  stopTimersFor(5 * MINUTE);
  isOnline = false;
  await pass(MINUTE);
  // The two minutes are long over, but no look has been answered since, so the outcome is still
  // unknown.
  expect(hasEnded).not.toHaveBeenCalled();
  volume = 1;
  isOnline = true;
  await pass(MINUTE);
  expect(hasEnded).toHaveBeenCalledWith(expect.objectContaining({ data: 1 }));
});

test('doesn’t send a repeated change minutes after the tap', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  isOnline = false;
  const { result, send } = setVolume(1);
  // The repeated change is still looking, without success, when the clock jumps by an hour.
  await pass(SECOND / 2);
  stopTimersFor(60 * MINUTE);
  isOnline = true;
  await pass(MINUTE);
  expect((await result).error).toBeDefined();
  expect(send).not.toHaveBeenCalled();
});

test('looks again if the app was in the background while it looked', async () => {
  const { result } = setVolume(1, TIMEOUT, newTools(), { value: 1, read: readWithDelay });
  // The look has already taken the volume 0, but its response arrives after the jump. Whether a
  // look is final is decided before reading, so this one isn't, and the next look finds the 1.
  await pass(SECOND / 2);
  stopTimersFor(5 * MINUTE);
  volume = 1;
  await pass(MINUTE);
  expect(await result).toMatchObject({ data: 1 });
});

test('a choice also wins if the app was in the background while it checked', async () => {
  setVolume(1, TIMEOUT);
  await pass(5 * SECOND);
  await setVolume(2, undefined, newTools(), { value: 2, read: readWithDelay }).result;
  // `keepValue` pauses for the first second and reads during the next one, so the app leaves in
  // the middle of a read that has seen the 2.
  await pass(1.5 * SECOND);
  stopTimersFor(5 * MINUTE);
  volume = 1;
  await pass(MINUTE);
  expect(volume).toBe(2);
});

test('stops looking after two minutes if what was changed no longer exists', async () => {
  const readGone = vi.fn(async () => REFUSAL);
  // A 404 is an answer without data, which may be temporary. So `keepLooking` accepts it only once
  // `MAX_DOUBT` has passed.
  const { result } = setVolume(1, TIMEOUT, newTools(), { value: 1, read: readGone });
  await pass(3 * MINUTE);
  expect(await result).toMatchObject({ status: 404, error: { status: 404 } });
});

test('finds a change although each response takes 25 seconds', async () => {
  const readSlowly: typeof read = async ({ timeout = 30 * SECOND } = {}) => {
    // While the shopper is waiting, a look has a timeout of 10 seconds and fails. Later looks pass
    // no timeout, so the default of 30 applies and the response arrives after 25.
    await sleep(Math.min(timeout, 25 * SECOND));
    return timeout < 25 * SECOND ? TIMEOUT : { data: { volume } };
  };
  const { result } = setVolume(1, TIMEOUT, newTools(), { value: 1, read: readSlowly });
  volume = 1;
  await pass(2 * MINUTE);
  // The race gives a clear failure instead of a test that hangs if the result is still pending.
  expect(await Promise.race([result, 'in doubt'])).toMatchObject({ data: 1 });
});

test('returns newer data than a page that was loaded just before the change was made', async () => {
  const readSlowly = async () => {
    const asOf = nextMoment();
    await sleep(10 * SECOND);
    return { data: { volume }, asOf };
  };
  const { result } = setVolume(1, TIMEOUT, newTools(), { value: 1, read: readSlowly });
  await pass(15 * SECOND);
  const pageLoadedAt = nextMoment();
  // A look sent before the page was loaded is still under way and will return this 1 with an older
  // `asOf`. So the result has to be read once more.
  volume = 1;
  await pass(MINUTE);
  const { data, asOf } = await result;
  expect(data).toBe(1);
  expect(asOf).toBeGreaterThan(pageLoadedAt);
});

test('the same change is sent again once the doubt about the last one has ended', async () => {
  // Turns the volume up by 1.
  const details: Parameters<typeof setVolume>[3] = {
    readsFirst: true,
    find: (now, before) => now.volume > (before?.volume ?? 0) && now.volume,
  };
  const { result } = setVolume(1, TIMEOUT, newTools(), details);
  await pass(5 * SECOND);
  volume = 1;
  await pass(MINUTE);
  expect(await result).toMatchObject({ data: 1 });
  // The volume is 1 already. Measured against the old start of 0, that would pass for this change
  // too, and the 2 would never be sent.
  await setVolume(2, undefined, newTools(), details).result;
  expect(volume).toBe(2);
});

test('isn’t made twice if the shopper tries again while the result is read once more', async () => {
  const readSlowly = async () => {
    await sleep(10 * SECOND);
    // With `asOf`, `withNewestData` reads a found change again, which takes another 10 seconds.
    // The second tap falls into that time.
    return { data: { volume }, asOf: nextMoment() };
  };
  const details = { read: readSlowly, shown: () => ({ volume: 0 }) };
  setVolume(1, TIMEOUT, newTools(), details);
  await pass(15 * SECOND);
  volume = 1;
  await pass(10 * SECOND);
  const { result, send } = setVolume(1, undefined, newTools(), details);
  await pass(MINUTE);
  expect(await result).toMatchObject({ data: 1 });
  expect(send).not.toHaveBeenCalled();
});

test('isn’t made twice if the server makes it while a slow response is on its way', async () => {
  const readSlowly = async () => {
    // Taken before the delay, so a response with the old volume can arrive up to 8 seconds after
    // the server made the change. It must not lead to another send.
    const data = { volume };
    await sleep(8 * SECOND);
    return { data };
  };
  const details = { read: readSlowly, shown: () => ({ volume: 0 }) };
  setVolume(1, TIMEOUT, newTools(), details);
  await pass(9 * SECOND);
  const { result, send } = setVolume(1, undefined, newTools(), details);
  await pass(9.5 * SECOND);
  volume = 1;
  await pass(MINUTE);
  expect(await result).toMatchObject({ data: 1 });
  expect(send).not.toHaveBeenCalled();
});
