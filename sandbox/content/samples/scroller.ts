/*
 * Builds two 'scroller' items, one with a headline and five tidy tiles, the other with long, lost
 * and hidden ones.
 */
import { background, image, item, tile } from '../document';

/**
 * Only the first tile has a bannerText, so a tile with a banner stands beside tiles without.
 */
const tiles = [
  tile('Shoes', 'runningShoe-Ocean-Sunflower-front', 'running-shoes', { bannerText: 'New in' }),
  tile('Hoodies', 'hoodie-Plum-Blush-front', 'jackets'),
  tile('Balls', 'soccerBall-Snow-Charcoal-front', 'cleats'),
  tile('Rackets', 'racket-Ember-Snow-front', 'accessories'),
  tile('Boards', 'paddleboard-Teal-Sunflower-front', 'paddling'),
];

/**
 * The last faulty link is written by hand instead of with tile, since it has to lack a picture and
 * carry an empty link. The tile before it sets hideOnAndroid.
 */
export const scrollers = [
  item('scroller', 'scroller-with-headline', {
    background: { ...background('#eef1e6', '12'), mobileBackgroundImage: image('contours') },
    headline: 'Shop by sport',
    links: tiles,
  }),
  item('scroller', 'scroller-faults', {
    background: background('#f6e4cd', ''),
    links: [
      tile(
        'Sleeping bags and everything under them',
        'sleepingBag-Ocean-Sunflower-front',
        'tents',
        {
          bannerText: 'Two for one until Sunday night',
        },
      ),
      tile('Lost', 'lost', 'tents', { bannerText: 'Gone' }),
      tile('Only on other phones', 'sled-Sky-Ember-front', 'snow-gear', {
        hideOnApp: { hideOnAndroid: true },
      }),
      { label: 'No picture', link: {} },
    ],
  }),
];
