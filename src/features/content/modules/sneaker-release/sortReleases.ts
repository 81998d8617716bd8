import type { SneakerReleaseModel } from './model';

const momentOf = ({ releaseDate }: SneakerReleaseModel) => new Date(releaseDate).getTime();

/**
 * Past releases, newest first, and upcoming ones, earliest first. Those without a valid date are
 * left out.
 */
export function sortReleases(releases: SneakerReleaseModel[], now: number) {
  return {
    recentlyReleased: releases
      .filter((release) => momentOf(release) <= now)
      .sort((one, other) => momentOf(other) - momentOf(one)),
    upcoming: releases
      .filter((release) => momentOf(release) > now)
      .sort((one, other) => momentOf(one) - momentOf(other)),
  };
}
