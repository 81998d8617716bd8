/*
 * Checks that a bill's due day is the same calendar day in three time zones.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { dueDay } from './bank';

afterEach(() => vi.unstubAllEnvs());

test.each(['UTC', 'America/New_York', 'Pacific/Auckland'])(
  'a bill is due 25 days after its statement, even if the clocks change meanwhile in %s',
  (zone) => {
    vi.stubEnv('TZ', zone);
    // In 2027, New York changes its clocks on 14 March and Auckland on 26 September.
    const dueDays = ['2027-03-10', '2027-09-10', '2027-10-10'].map((now) => dueDay(new Date(now)));
    expect(dueDays).toEqual(['2027-03-30', '2027-09-30', '2027-10-30']);
  },
);
