import {
  selectAccountBrandAffinity,
  selectAccountTeamAffinities,
  selectAccountTeamAffinityObject,
} from '@/api/account/selectors';
import { own } from '@/core/records/own';
import type { RootState } from '@/core/store/state';
import { AccountRecommenderTypes } from '@/features/search/recommenders/types';

const EVERYTHING = 'categoryHierarchy.categories1:All';

const quoted = (name: string) => `"${name.replace(/["\\]/g, '\\$&')}"`;

/** In filters of the search service, only names of a single word work without quotes. */
const brand = (name: string) => `brand:${/^[\p{L}\p{N}]+$/u.test(name) ? name : quoted(name)}`;

export const createBrandAffinityFilterString = (brands: string[]): string =>
  `${EVERYTHING} AND ${brands.map(brand).join(' OR ')}`;

export const createTeamAffinityFilterString = (teams: string[]): string =>
  `${EVERYTHING} AND (${teams.map((name) => `attributes.team:${quoted(name)}`).join(' OR ')})`;

/** The shopper's favorite teams, either in the given leagues or, without any, in all of them. */
function selectTeams(state: RootState, leagues: string[]): string[] {
  if (leagues.length === 0) return selectAccountTeamAffinities(state);
  const teams = selectAccountTeamAffinityObject(state);
  return leagues.flatMap((league) => own(teams, league.toLowerCase()) ?? []);
}

interface FollowedAccount {
  recommenderType?: AccountRecommenderTypes;
  /** The leagues to include. If empty, includes all. */
  teamAffinities: string[];
}

export const followsFavorites = ({ recommenderType }: FollowedAccount): boolean =>
  recommenderType === AccountRecommenderTypes.BRAND_AFFINITY ||
  recommenderType === AccountRecommenderTypes.TEAM_AFFINITY;

/** A filter for products of the shopper's favorite brands or teams. Empty if there are none. */
export function selectFavoritesFilter(
  state: RootState,
  { recommenderType, teamAffinities }: FollowedAccount,
): string {
  if (recommenderType === AccountRecommenderTypes.BRAND_AFFINITY) {
    const brands = selectAccountBrandAffinity(state);
    return brands.length > 0 ? createBrandAffinityFilterString(brands) : '';
  }
  if (recommenderType === AccountRecommenderTypes.TEAM_AFFINITY) {
    const teams = selectTeams(state, teamAffinities);
    return teams.length > 0 ? createTeamAffinityFilterString(teams) : '';
  }
  return '';
}
