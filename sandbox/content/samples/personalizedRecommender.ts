/*
 * Lists three recommender items made of blocks: the imported one, one with ordinary blocks and one
 * with faults. Two blocks vary a shared tents query by spreading it and replacing single fields.
 */
import { cta, item, RED } from '../document';
import { yours } from '../personal';
import { LONG } from './faults';

/**
 * Spreads an item with no fields and then sets headline, background and blockType beside the
 * item's own keys, not among its fields. The name 'default' becomes 'sample-default'.
 */
const block = (name: string, headline: string, blockType: object) => ({
  ...item('personalized-recommender-block', `sample-${name}`, {}),
  headline,
  background: '#e9f0f3',
  blockType,
});

/**
 * Spread before the changes, so 'trending' keeps threshold and filterString but gets limit 2.
 */
const tents = {
  recommenderType: 'Search',
  limit: 4,
  threshold: 1,
  filterString: 'productType:Tents',
};

/**
 * The cart tile holds its replacement query in fallbackType, with a title and ctas of its own.
 */
export const personalizedRecommenders = [
  yours,
  item('personalized-recommender', 'blocks-for-everybody', {
    recommenders: [
      block('default', 'Sleep outside', tents),
      block('trending', 'What sells', { ...tents, recommenderType: 'trending', limit: 2 }),
      block('fallback', 'In your cart', {
        tiles: [
          {
            tileType: { value: 'Cart' },
            fallbackType: {
              ...tents,
              alternativeTitle: 'Fill your cart',
              ctas: ['Tents', 'Boats', 'Bikes'].map((label) =>
                cta(label, { category: 'all' }, { textColor: RED }),
              ),
            },
          },
        ],
      }),
    ],
  }),
  item('personalized-recommender', 'blocks-with-faults', {
    recommenders: [
      block('wordy', LONG, tents),
      block('nothing', 'Nothing found', { ...tents, filterString: 'brand:Nobody' }),
      block('unknown', 'In the stars', { ...tents, recommenderType: 'horoscope' }),
      {},
    ],
  }),
];
