/*
 * Builds three 'collection-module' items with columns side by side, of unequal content: with and
 * without ctas, with and without body copy. A helper makes the columns from positional arguments,
 * and the last item sets an overlong column next to a short one.
 */
import { background, cta, image, item, RED } from '../document';
import { LONG } from './faults';

/**
 * bodyCopy comes last because it is optional and falls back to ''. The headline doubles as the
 * alternative text of the picture.
 */
const column = (headline: string, picture: string, ctas: object[], bodyCopy = '') => ({
  headline,
  bodyCopy,
  image: image(picture),
  imageAlt: headline,
  ctas,
});

/**
 * One value shared by three columns in two collections, so treat it as read-only.
 */
const shop = cta('Shop', { category: 'footwear' });

/**
 * 'Fast' passes [] for its ctas, which leaves one column without a button beside columns with one
 * and two.
 */
export const collections = [
  item('collection-module', 'collection-three', {
    background: { ...background(), mobileBackgroundImage: image('contours') },
    headline: 'Find your pace',
    columnBackgroundColor: '#ffffff',
    columns: [
      column('Easy', 'sandal-Walnut-Dune-front', [shop], 'For the way to the lake'),
      column('Steady', 'trailShoe-Forest-Ember-front', [shop, cta('Compare', {})], 'For all day'),
      column('Fast', 'runningShoe-Crimson-Snow-front', [], 'For the last mile'),
    ],
  }),
  item('collection-module', 'collection-links', {
    background: background('#24364a'),
    columnBackgroundColor: '#ffffff',
    showAsLinks: true,
    columns: [
      column('Warm', 'puffer-Ember-Charcoal-front', [cta('Jackets', {}, { textColor: RED })]),
      column('Warmer', 'sleepingBag-Ocean-Sunflower-front', [
        cta('Sleeping bags', {}, { textColor: RED }),
      ]),
    ],
  }),
  item('collection-module', 'collection-faults', {
    background: background(),
    headline: LONG,
    columnBackgroundColor: '#f6e4cd',
    columns: [
      column('Unputdownables', 'lost', [cta('Shop the whole collection', {})], LONG),
      column('Tents', 'tent-Forest-Ember-front', [shop]),
    ],
  }),
];
