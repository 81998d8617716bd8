import { catalogue } from '../catalogue/catalogue';
import type { World } from '../world';
import { background, cream, cta, INK, image, item, page, RED } from './document';
import { forYou, yours } from './personal';
import { categories, collection, gifts, hero, slides, story } from './shopWindow';

export const trending = item('algolia-recommender', 'trending-now', {
  recommenderType: 'trending',
  title: 'Trending Now',
  limit: 12,
  threshold: 20,
});

export const cards = (idOf: (title: string) => string) =>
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

/** The home page: every kind of module that a page can hold, in the order of a good shop window. */
export function homePage(world: World) {
  const idOf = (title: string) => catalogue(world).named(title).id;
  return page(
    'Homepage',
    [hero, categories],
    [forYou, trending, cards(idOf)],
    [
      item('image-banner', 'two-mountains', {
        mobileImage: image('emblem'),
        imageAltText: 'Two red mountains',
      }),
      item('text-divider', 'gear-for-every-day', {
        message: 'Gear for every day',
        modulePadding: '20',
      }),
      collection,
      slides,
    ],
    [
      item('banner-module', 'home-gym', {
        background: background('#cfae86', '0'),
        image: {
          moduleImage: image('home-gym'),
          imagePadding: '0px',
          imageAlt: 'A small gym at home',
        },
        message: {
          headline: 'No door, no queue',
          headlineColor: INK,
          bodyCopy: 'Six feet by four are plenty.',
        },
        ctas: [
          cta('Weights', { category: 'weights' }, { bgColor: INK }),
          cta('Machines', { category: 'fitness-equipment' }, { bgColor: INK }),
        ],
      }),
      story,
      yours,
      gifts,
      item('algolia-recommender', 'seen-before', {
        recommenderType: 'trending',
        title: 'For you',
        limit: 10,
        account: { recommenderType: 'recently viewed', title: 'Seen Before' },
      }),
      item('rich-text-json', 'small-print', {
        text: [
          {
            type: 'markdown',
            data: 'Prices and stock may differ in stores. See our [returns](https://www.quorvel.com/returns).',
          },
        ],
      }),
    ],
    [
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
    ],
  );
}
