/*
 * Builds four 'banner-module' items, from a fully filled one down to one whose values do not fit
 * their fields. The array is made once, when the module loads, and needs no World, so each reader
 * of the export gets the same item objects. Between the two ends stand a banner with nothing but a
 * headline and one that shows its ctas as links.
 */
import { background, cta, INK, image, item, RED } from '../document';

/**
 * The same sentence as LONG in faults.ts, held as a separate constant, so an edit to one does not
 * reach the other.
 */
const WORDY =
  'Everything for a long weekend between two mountains, one lake and rather more rain than anybody had been told about';

/**
 * 'banner-faulty' mixes wrong values with right ones: 'much' as the second background argument,
 * where its neighbors pass '20' and '0', 'wide' for imagePadding, 'middle' for mobileAlign, and an
 * empty link on its last cta. Keep a correct cta beside the odd ones, so that a page shows both at
 * once.
 */
export const banners = [
  item('banner-module', 'banner-with-all', {
    background: background('#f6e4cd'),
    image: { moduleImage: image('lake-camp'), imagePadding: '0px', imageAlt: 'A camp by a lake' },
    message: {
      headline: 'First night out',
      headlineColor: INK,
      bodyCopy: 'Three things to pack, and one to leave at home.',
      bodyCopyColor: '#4b4f54',
      colorBlock: '#ffffff',
    },
    ctas: [
      cta('Tents', { category: 'tents' }),
      cta('Stoves', { category: 'camp-kitchen' }, { bgColor: INK }),
    ],
  }),
  item('banner-module', 'banner-headline-alone', {
    background: background('#fbf7ef', '20'),
    message: { headline: 'Free shipping over $75' },
  }),
  item('banner-module', 'banner-links', {
    background: background('#eef1e6', '0'),
    message: {
      headline: 'What the rain is for',
      bodyCopy: 'Jackets, boots and a good reason to go.',
      mobileAlign: 'left',
      headlineImage: image('icon-jacket-Sunflower'),
      headlineImageAlt: 'A yellow jacket',
      headlineImagePosition: 'below headline',
    },
    showAsLinks: true,
    ctas: [
      cta('Jackets', { category: 'jackets' }, { textColor: RED }),
      cta('Boots', { category: 'footwear' }, { textColor: RED }),
      cta('Packs', { category: 'camping-hiking' }, { textColor: RED }),
    ],
  }),
  item('banner-module', 'banner-faulty', {
    background: background('no colour', 'much'),
    image: { moduleImage: image('lost'), imageAlt: 'A picture that is gone', imagePadding: 'wide' },
    message: {
      headline: WORDY,
      headlineColor: 'no colour',
      bodyCopy: WORDY,
      mobileAlign: 'middle',
    },
    ctas: [
      cta('Shop everything for the weekend', { category: 'all' }),
      cta('Tents', { category: 'tents' }),
      cta('Go', {}, { bgColor: 'no colour', textColor: INK }),
    ],
  }),
];
