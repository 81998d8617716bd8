/*
 * Builds a list of 'algolia-recommender' rows, from plain trending and search rows to rows with an
 * account part. It is a function of the World because two rows need the id of a product from the
 * catalogue. The customer's rule sits in account, apart from the row's own recommenderType.
 */
import { catalogue } from '../../catalogue/catalogue';
import type { World } from '../../world';
import { item } from '../document';

/**
 * Copies the top level of fields, so the item does not hold the caller's own object.
 */
const row = (name: string, fields: object) => item('algolia-recommender', name, { ...fields });

/** One row for each rule. The last ones depend on the signed-in customer. */
export const recommenders = (world: World) => {
  // Looked up once per call and used by both the complementary and the alternative row. The title
  // has to exist in the catalogue.
  const tent = catalogue(world).named('Tarnfell Ridgeline Tent').id;
  // 'row-viewed' and 'row-saved' have no recommenderType outside account, so they name no rule for
  // a shopper without one, whereas 'row-brands' brings a search of its own.
  return [
    row('row-trending', { recommenderType: 'trending', title: 'Trending Now', limit: 12 }),
    row('row-search', {
      recommenderType: 'search',
      title: 'By the water|and on it',
      filterString: 'shop:Paddling',
      limit: 3,
    }),
    row('row-complementary', {
      recommenderType: 'complementary',
      title: 'Goes with your tent',
      objectIds: [tent],
    }),
    row('row-alternative', {
      recommenderType: 'alternative',
      title: 'Like your tent',
      objectIds: [tent],
    }),
    row('row-without-title', { recommenderType: 'trending', limit: 2 }),
    row('row-of-nothing', {
      recommenderType: 'search',
      title: 'Nothing at all',
      filterString: 'brand:Nobody',
    }),
    row('row-unknown', { recommenderType: 'horoscope', title: 'In the stars' }),
    row('row-viewed', {
      title: 'Ideas for you',
      account: { recommenderType: 'recently viewed', title: 'Seen lately' },
    }),
    row('row-brands', {
      recommenderType: 'search',
      title: 'Brands we like',
      filterString: 'brand:Tarnfell',
      account: { recommenderType: 'brand affinity', title: 'From your brands' },
    }),
    row('row-teams', {
      recommenderType: 'search',
      title: 'Teams we like',
      account: {
        recommenderType: 'team affinity',
        noFallback: true,
        teamAffinities: ['MLB', 'NFL'],
        title: 'For your teams',
      },
    }),
    row('row-saved', { title: 'Saved', account: { recommenderType: 'saved items' } }),
  ];
};
