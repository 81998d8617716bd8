/*
 * Checks how releases are split around a fixed moment, including ties, time zones and dates that
 * can't be parsed.
 */
import { expect, test } from 'vitest';
import { SneakerReleaseModel } from './model';
import { sortReleases } from './sortReleases';

test('sorts past releases from new to old, and upcoming ones by date', () => {
  const now = Date.parse('2025-06-10T12:00:00Z');
  const releases = [
    '2025-06-10T12:00:01Z',
    '2025-06-01',
    '',
    '2025-06-10T12:00:00Z',
    'soon',
    '2025-07-01',
    '2025-06-12',
    '2025-06-10T08:00:00-04:00',
  ].map((releaseDate) => SneakerReleaseModel({ releaseDate }));
  const { recentlyReleased, upcoming } = sortReleases(releases, now);
  // Entries 3 and 7 are the same instant, as 08:00 at -04:00 is 12:00 UTC. Both equal now, which
  // counts as released, and the stable sort keeps their input order.
  expect(recentlyReleased.map((release) => releases.indexOf(release))).toEqual([3, 7, 1]);
  // Entry 0 is one second late, so it is upcoming. Entries 2 and 4 parse to NaN, which fails both
  // comparisons.
  expect(upcoming.map((release) => releases.indexOf(release))).toEqual([0, 6, 5]);
});
