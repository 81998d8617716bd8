/*
 * Samples of the banner module that show how far its fields can vary: one with picture, texts and
 * buttons, one with a headline alone, one with text links, and one full of values that can't be
 * used.
 */
import { background, cta, INK, image, item, RED } from '../document';
import { LONG } from './faults';

/**
 * The second sample writes its background by hand because the `background` helper would add a
 * padding, and the field is meant to be absent. In the last one, 'no color', 'much', 'wide' and
 * 'middle' are wrong on purpose, and 'Go' has a link without a target; correcting them would leave
 * nothing to show how the app copes.
 */
export const banners = [
  item('banner-module', 'banner-with-all', {
    background: background('#f6e4cd'),
    image: { moduleImage: image('lake-camp'), imagePadding: '0px', imageAlt: 'A camp by a lake' },
    message: {
      headline: 'First night out',
      bodyCopy: 'Three things to pack, and one to leave at home.',
      colorBlock: '#ffffff',
    },
    ctas: [
      cta('Tents', { category: 'tents' }),
      cta('Stoves', { category: 'camp-kitchen' }, { bgColor: INK }),
    ],
  }),
  item('banner-module', 'banner-headline-alone', {
    background: { moduleBackgroundColor: '#f6e4cd' },
    message: { headline: 'Free shipping over $75' },
  }),
  item('banner-module', 'banner-links', {
    background: { ...background(), mobileBackgroundImage: image('contours') },
    message: {
      headline: 'What the rain is for',
      bodyCopy: 'Jackets, boots and a good reason to go.',
      mobileAlign: 'left',
      headlineImage: image('emblem'),
      headlineImageAlt: 'Two red mountains',
      headlineImagePosition: 'below headline',
    },
    showAsLinks: true,
    ctas: [
      cta('Jackets', { category: 'jackets' }, { textColor: RED }),
      cta('Boots', { category: 'footwear' }, { textColor: RED }),
      cta('Packs', { category: 'camping-hiking' }, { textColor: RED }),
    ],
  }),
  item('banner-module', 'banner-faults', {
    background: background('no color', 'much'),
    image: { moduleImage: image('lost'), imageAlt: 'A lost picture', imagePadding: 'wide' },
    message: { headline: LONG, headlineColor: 'no color', bodyCopy: LONG, mobileAlign: 'middle' },
    ctas: [
      cta('Shop everything for the weekend', { category: 'all' }),
      cta('Tents', { category: 'tents' }),
      cta('Go', {}, { bgColor: 'no color', textColor: INK }),
    ],
  }),
];
