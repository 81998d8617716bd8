import type { SneakerReleaseModel } from './model';

const momentOf = ({ releaseDate }: SneakerReleaseModel) => new Date(releaseDate).getTime();

/** What is out, newest first, and what is to come, soonest first. A release without a date is neither. */
export function sortReleases(releases: SneakerReleaseModel[], now = Date.now()) {
  return {
    recentlyReleased: releases
      .filter((release) => momentOf(release) <= now)
      .sort((one, other) => momentOf(other) - momentOf(one)),
    upcoming: releases
      .filter((release) => momentOf(release) > now)
      .sort((one, other) => momentOf(one) - momentOf(other)),
  };
}
