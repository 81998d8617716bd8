/*
 * Puts together the home page from modules defined here, in the shop window and in the personal
 * content. Most modules are constants, built once when the code loads. The weekend cards are a
 * function, because they pin products whose ids come from the catalogue of the given world. The
 * draft is the same page with another opening module, so a change to any other module shows in
 * both.
 */
import { catalogue } from '../catalogue/catalogue';
import type { World } from '../world';
import { background, cream, cta, INK, image, item, page, RED } from './document';
import { forYou, yours } from './personal';
import { categories, collection, gifts, hero, nextHero, slides, story } from './shopWindow';

const trending = item('algolia-recommender', 'trending-now', {
  recommenderType: 'trending',
  title: 'Trending Now',
  limit: 12,
  threshold: 20,
});

/**
 * Takes the lookup of ids as a parameter, so the titles can stay readable here. The two pinned
 * titles must match products in the catalogue; the content test looks up the resulting ids. The
 * three cards have different types, and the shape of `items` goes with the type: only the product
 * block has a limit and pinned products, and only the image card has a link of its own in place of
 * buttons.
 */
const cards = (idOf: (title: string) => string) =>
  item('card-slider', 'weekend-cards', {
    background: cream,
    cards: [
      {
        type: 'imageText',
        items: {
          image: image('long-way-home'),
          imageAlt: 'A bicycle on a path',
          textPosition: 'top',
          subhead: 'Fresh from the shed',
          subheadColor: RED,
          headline: 'Ride before breakfast',
          headlineColor: INK,
          mobileTextSize: '2',
          bodyCopy: 'Tuned and ready to roll.',
          bodyCopyColor: INK,
          ctas: [cta('Shop bikes', { category: 'bikes' })],
        },
      },
      {
        type: 'productBlock',
        items: {
          recommenderType: 'trending',
          title: 'Pick of the week',
          mobileTextSize: '2',
          bodyCopy: 'Chosen by people who use it.',
          bodyCopyColor: INK,
          limit: 6,
          pinnedProducts: [idOf('Tarnfell Ridgeline Tent'), idOf('Drifthollow Heron 10 Kayak')],
          ctas: [cta('See all', { category: 'all' })],
        },
      },
      {
        type: 'image',
        items: {
          image: image('still-morning'),
          imageAlt: 'A kayak by a quiet lake',
          imageIsLink: true,
          imageLink: { category: 'kayaks' },
        },
      },
    ],
  });

/**
 * Both buttons replace the default red with the dark color, while their text keeps the default
 * white.
 */
const homeGym = item('banner-module', 'home-gym', {
  background: background('#cfae86', '0'),
  image: { moduleImage: image('home-gym'), imagePadding: '0px', imageAlt: 'A small gym at home' },
  message: {
    headline: 'No door, no line',
    headlineColor: INK,
    bodyCopy: 'Six feet by four are plenty.',
  },
  ctas: [
    cta('Weights', { category: 'weights' }, { bgColor: INK }),
    cta('Machines', { category: 'fitness-equipment' }, { bgColor: INK }),
  ],
});

/**
 * The filter needs no quotes because the shop is a single word. `account` describes a second
 * recommender with its own type and title, nested in the same item.
 */
const allWeather = item('algolia-recommender', 'all-weather', {
  recommenderType: 'search',
  title: 'In all weather',
  filterString: 'shop:Clothing',
  limit: 10,
  account: { recommenderType: 'recently viewed', title: 'Seen Before' },
});

/**
 * This array is a whole slot, so its order is the order on the page: the small print comes last.
 */
const farewell = [
  item('image-banner', 'two-mountains', {
    mobileImage: image('emblem'),
    imageAltText: 'Two red mountains',
  }),
  item('text-divider', 'see-you-outside', { message: 'See you outside', modulePadding: '10' }),
  item('rich-text-json', 'small-print', {
    text: [
      {
        type: 'markdown',
        data: 'Prices and stock may differ in stores. See our [returns](https://www.quorvel.com/returns).',
      },
    ],
  }),
];

/**
 * These are sent with the page like the rest, and nothing here filters them: leaving them out is
 * up to the app. One is marked by its locale, the other by a flag inside an object of the same
 * name, read as hideOnApp.hideOnApp.
 */
const notForThisApp = [
  item('banner-module', 'canada-only', {
    locale: 'en-ca',
    background: background(),
    message: { headline: 'Hello, Canada' },
  }),
  item('banner-module', 'web-only', {
    hideOnApp: { hideOnApp: true },
    background: background(),
    message: { headline: 'Get the app' },
  }),
];

/** The home page, with every kind of content module. */
export function homePage(world: World, opening = hero) {
  // Looks in the catalogue of the world passed in, so the ids belong to that world and are found
  // again on each call.
  const idOf = (title: string) => catalogue(world).named(title).id;
  return page(
    'Homepage',
    [opening, categories, trending],
    [forYou, cards(idOf), collection, yours, slides],
    [homeGym, allWeather, story, gifts],
    farewell,
    notForThisApp,
  );
}

/** The draft of the home page for the next season. */
export const nextHomePage = (world: World) => homePage(world, nextHero);
