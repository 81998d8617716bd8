/*
 * Holds the home page's modules as constants, each made from the builders in the document module.
 * Texts, colors and links are fixed at load time and do not depend on a World. Two heroes share
 * one layout and differ in season, so a change to the shape of one usually belongs in the other as
 * well. In both, the first message argument and headlineSpan form one phrase, such as "The lake is
 * calling".
 */
import { background, cta, INK, image, item, message, RED, tile } from './document';

/** The first item of the home page. */
export const hero = item('campaign-module', 'lake-season-hero', {
  background: background('#f6e4cd'),
  image: {
    moduleImage: image('lake-camp'),
    mobilePosition: 'top',
    imagePadding: '0px',
    imageAlt: 'A tent and a kayak by a lake',
    imageIsLink: true,
    imageLink: { pageID: 'lake-season' },
  },
  message: message('The lake', 'Tents, boats and everything between the two.', {
    subhead: 'New season',
    subheadColor: RED,
    headlineSpan: 'is calling',
    spanTextColor: RED,
    colorBlock: '#ffffff',
  }),
  ctas: [
    cta('Shop paddling', { category: 'paddling' }),
    cta('Shop camping', { category: 'camping-hiking' }, { bgColor: INK }),
  ],
});

/** The first item of the home page for the next season. */
export const nextHero = item('campaign-module', 'first-snow-hero', {
  background: background('#cfe0e6'),
  image: {
    moduleImage: image('first-snow'),
    mobilePosition: 'top',
    imagePadding: '0px',
    imageAlt: 'Skis and a board in the snow',
    imageIsLink: true,
    imageLink: { pageID: 'first-snow' },
  },
  message: message('It smells', 'Wax now. The hill opens without asking.', {
    subhead: 'New season',
    subheadColor: RED,
    headlineSpan: 'like snow',
    spanTextColor: RED,
    colorBlock: '#ffffff',
  }),
  ctas: [cta('Skis and boards', { category: 'skis-snowboards' })],
});

/**
 * undefined skips the color so that the padding '10' can still be given. The headline is an empty
 * string, not absent. 'Bikes' sets its own bannerBgColor, which 'Tents' does without, and the last
 * tile carries hideOnAndroid.
 */
export const categories = item('scroller', 'shop-by-category', {
  background: background(undefined, '10'),
  headline: '',
  links: [
    tile('Tents', 'tent-Forest-Ember-front', 'tents', { bannerText: 'From $99' }),
    tile('Kayaks', 'kayak-Teal-Sunflower-front', 'kayaks'),
    tile('Bikes', 'mountainBike-Ember-Charcoal-front', 'bikes', {
      bannerText: 'New',
      bannerBgColor: INK,
    }),
    tile('Running', 'runningShoe-Ocean-Sunflower-front', 'running-shoes'),
    tile('Jackets', 'jacket-Forest-Sunflower-front', 'jackets'),
    tile('Fishing', 'rod-Ocean-Ember-front', 'fishing'),
    tile('Only on other phones', 'sled-Sky-Ember-front', 'snow-gear', {
      hideOnApp: { hideOnAndroid: true },
    }),
  ],
});

/**
 * Each row is headline, picture, category, in that order, and map turns it into a column. 'First
 * steps' becomes the headline and the alternative text, and 'running-shoes' the category of its
 * 'Shop' cta. The '' defaults give headline and picture a string even if a row were short;
 * category has no default.
 */
export const collection = item('collection-module', 'made-for', {
  background: background(),
  headline: 'Made for',
  headlineColor: INK,
  columnBackgroundColor: '#f4f5f3',
  columns: [
    ['First steps', 'runningShoe-Ember-Ocean-front', 'running-shoes'],
    ['Last laps', 'swimGoggles-Ocean-Ember-front', 'paddling-gear'],
    ['Cold hands', 'gloves-Crimson-Snow-front', 'accessories'],
    ['Warm nights', 'grill-Crimson-Dune-front', 'camp-kitchen'],
  ].map(([headline = '', picture = '', category]) => ({
    headline,
    headlineColor: INK,
    image: image(picture),
    imageAlt: headline,
    ctas: [cta('Shop', { category })],
  })),
});

/**
 * Rows mix strings with a link object, so TypeScript types each entry as either one.
 * String(picture) satisfies the string parameter and leaves a real string unchanged, but a row
 * with the link in second place would compile and yield '[object Object]' as the picture. The
 * third entry goes into imageLink as it is, so a slide can lead to a page or to a category. ctas
 * is empty because the picture carries the link.
 */
export const slides = item('content-slider', 'from-the-journal', {
  background: background('#ffffff', '10'),
  headline: 'Plan something',
  headlineSizeMobile: '3',
  slides: [
    ['Night under stars', 'under-the-stars', { pageID: 'lake-season' }],
    ['First snow', 'fresh-tracks', { pageID: 'first-snow' }],
    ['Home court', 'home-court', { pageID: 'home-court' }],
    ['Long way home', 'long-way-home', { category: 'bikes' }],
  ].map(([headline, picture, imageLink]) => ({
    headline,
    headlineColor: '#ffffff',
    colorOverlay: 'rgba(29, 29, 29, 0.3)',
    diImage: { image: image(String(picture)) },
    imageAlt: headline,
    imageLink,
    ctas: [],
  })),
});

/**
 * ctas and links are two separate sets: two text links in RED, since showAsLinks is set, and three
 * picture tiles below the same message. 'Cleats' has a tile but no cta.
 */
export const story = item('story-module', 'opening-day', {
  background: background('#eef1e6'),
  image: {
    moduleImage: image('opening-day'),
    mobilePosition: 'bottom',
    imagePadding: '0px',
    imageAlt: 'A bat and a glove on a field',
  },
  message: message('Opening day', 'Break in the glove now, thank yourself in June.'),
  showAsLinks: true,
  ctas: [
    cta('Baseball bats', { category: 'baseball-bats' }, { textColor: RED }),
    cta('Gloves', { category: 'baseball-gloves' }, { textColor: RED }),
  ],
  links: [
    tile('Bats', 'bat-Crimson-Sunflower-front', 'baseball-bats'),
    tile('Gloves', 'ballGlove-Walnut-Dune-front', 'baseball-gloves'),
    tile('Cleats', 'cleat-Black-Crimson-front', 'cleats'),
  ],
});

/**
 * Text is white on the dark red background, and the button turns this round with INK on white;
 * change these colors together. The cta links by productID, not by category.
 */
export const gifts = item('centered-campaign', 'gift-cards', {
  background: background('#8f2430'),
  message: message('One size fits all', 'Gift cards by mail or e-mail.', {
    headlineColor: '#ffffff',
    bodyCopyColor: '#ffffff',
  }),
  messagePadding: { paddingTop: 10, paddingBottom: 10 },
  ctas: [cta('Buy a gift card', { productID: 'GiftCard' }, { bgColor: '#ffffff', textColor: INK })],
});
