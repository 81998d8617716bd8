/*
 * Builds four 'content-slider' items: text over the pictures, text below them, links in place of
 * buttons, and faulty values. A helper gives each slide its headline and picture, and the extra
 * fields decide whether it carries ctas, an imageLink, both or neither. The lists are constants
 * made at load time.
 */
import { background, cta, image, item, RED } from '../document';
import { LONG } from './faults';

/**
 * The headline is also the imageAlt, so slide('', 'fresh-tracks') leaves both empty. more is
 * spread last and can replace either.
 */
const slide = (headline: string, picture: string, more: object = {}) => ({
  headline,
  diImage: { image: image(picture) },
  imageAlt: headline,
  ...more,
});

/**
 * White text goes together with a dark overlay at 35 percent, so that the headline stays readable
 * on a bright picture.
 */
const white = { headlineColor: '#ffffff', colorOverlay: 'rgba(29, 29, 29, 0.35)' };

/**
 * 'Under the stars' sets headlineColor without the overlay, so a slide without one is covered too.
 * 'slides-links' maps three pictures to slides with three ctas each, nine links in all under the
 * same headline. The {} at the end of 'slides-faults' has neither headline nor picture.
 */
export const contentSliders = [
  item('content-slider', 'slides-texts-over', {
    background: background('#ffffff', '0'),
    headline: 'Go further',
    headlineSizeMobile: '6',
    slides: [
      slide('Under the stars', 'under-the-stars', {
        headlineColor: '#ffffff',
        headlineImage: image('emblem'),
        ctas: [
          cta('Tents', { category: 'tents' }),
          cta('Lanterns', { category: 'camping-hiking' }, { bgColor: '#ffffff', textColor: RED }),
        ],
        imageLink: { pageID: 'lake-season' },
      }),
      slide('Home court', 'home-court', { ...white, ctas: [cta('Hoops', {})] }),
      slide('', 'fresh-tracks', { imageLink: { category: 'winter-sports' } }),
      slide('Long way home', 'long-way-home', { ...white, imageLink: { category: 'bikes' } }),
    ],
  }),
  item('content-slider', 'slides-texts-below', {
    background: background('#eef1e6', '0'),
    headline: 'From the journal',
    showTextBelow: true,
    slides: [
      slide('A quiet corner', 'quiet-corner', { ctas: [cta('Mats', {})] }),
      slide('City miles', 'city-miles', {
        imageLink: {},
        ctas: [cta('Shoes', {}), cta('Tees', {})],
      }),
      slide('Still morning', 'still-morning', { imageLink: { category: 'paddling' } }),
    ],
  }),
  item('content-slider', 'slides-links', {
    background: background('#ffffff'),
    showAsLinks: true,
    slides: ['lake-camp', 'morning-run', 'opening-day'].map((picture) =>
      slide('Out there', picture, {
        ...white,
        ctas: ['Men', 'Women', 'Kids'].map((label) => cta(label, {})),
      }),
    ),
  }),
  item('content-slider', 'slides-faults', {
    background: background('no color', ''),
    headline: LONG,
    headlineSizeMobile: '9',
    slides: [
      slide(LONG, 'trail-ride', { ...white, ctas: [cta('Shop everything for it', {})] }),
      slide('A lost picture', 'lost', { ...white, ctas: [cta('Shop', {})] }),
      {},
    ],
  }),
];
