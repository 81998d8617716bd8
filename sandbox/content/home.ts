import { catalogue } from '../catalogue/catalogue';
import type { World } from '../world';
import { background, cream, cta, INK, image, item, page, RED } from './document';

const tile = (label: string, picture: string, category: string, more = {}) => ({
  label,
  image: image(picture),
  textColor: INK,
  clickId: `tile-${category}`,
  link: { category },
  ...more,
});

const text = (headline: string, bodyCopy = '', more = {}) => ({
  headline,
  headlineColor: INK,
  bodyCopy,
  bodyCopyColor: '#4b4f54',
  mobileAlign: 'center',
  mobileTextSize: '3',
  ...more,
});

/** The home page: every kind of module that a page can hold, in the order of a good shop window. */
export function homePage(world: World) {
  const idOf = (title: string) => catalogue(world).named(title).id;

  const hero = item('campaign-module', 'lake-season-hero', {
    background: background('#f6e4cd'),
    image: {
      moduleImage: image('lake-camp'),
      mobilePosition: 'top',
      imagePadding: '0px',
      imageAlt: 'A tent and a kayak by a lake',
      imageIsLink: true,
      imageLink: { pageID: 'lake-season' },
    },
    message: text('The lake', 'Tents, boats and everything between the two.', {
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

  const categories = item('scroller', 'shop-by-category', {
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

  const cardBanner = (name: string, headline: string, bodyCopy: string, picture: string) =>
    item('banner-module', name, {
      background: background('#eef2f4', '0'),
      message: {
        headline,
        headlineColor: INK,
        bodyCopy,
        bodyCopyColor: INK,
        mobileAlign: 'center',
        headlineImage: image(picture),
        headlineImageAlt: 'The Quorvel card',
        headlineImagePosition: 'above headline',
      },
      ctas: [cta('See my card', { urlSlug: '/cardholder/' })],
    });

  const offer = item('tolv', 'card-offer', {
    settings: { fullWidth: true },
    headlineSection: {
      subheading: 'The Quorvel card',
      headlineTitle: '$30 off your first trip',
      subcopy: 'When you are approved today.',
      headlineBackgroundColor: '#1f4d70',
      headlineTextColor: '#ffffff',
    },
    middleSection: {
      middleBackgroundColor: '#2f6c99',
      slide: [{ diImage: { image: image('card-standard') }, imageAlt: 'The Quorvel card' }],
    },
    bottomSection: {
      bottomBackgroundColor: '#1f4d70',
      ctas: [cta('Learn more', { useApplyNow: true })],
    },
  });

  const forYou = item('personalizedContentGroup', 'card-for-you', {
    groups: [
      {
        tags: { values: [{ tag: 'visaPremierCardholder' }] },
        components: [
          cardBanner(
            'premier-points',
            'Five points on every dollar',
            'Your Premier card earns the most this month.',
            'card-premier',
          ),
        ],
      },
      {
        tags: { values: [{ tag: 'visaCardholder' }, { tag: 'employee' }], matchAnyTag: true },
        components: [
          cardBanner(
            'card-points',
            'Triple points weekend',
            'Saturday and Sunday, in every store and here.',
            'card-standard',
          ),
        ],
      },
      { components: [offer] },
    ],
  });

  const trending = item('algolia-recommender', 'trending-now', {
    recommenderType: 'trending',
    title: 'Trending Now',
    limit: 12,
    threshold: 20,
  });

  const cards = item('card-slider', 'weekend-cards', {
    background: cream,
    cards: [
      {
        type: 'imageText',
        items: {
          image: image('trail-ride'),
          imageAlt: 'A mountain bike in the woods',
          textPosition: 'bottom',
          colorBlock: 'rgba(29, 29, 29, 0.78)',
          subhead: 'Fresh from the shed',
          subheadColor: '#e3b244',
          headline: 'Ride before breakfast',
          headlineColor: '#ffffff',
          mobileTextSize: '2',
          bodyCopy: 'Tuned and ready to roll.',
          bodyCopyColor: '#ffffff',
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
          image: image('quiet-water'),
          imageAlt: 'Fishing on a quiet lake',
          imageIsLink: true,
          imageLink: { category: 'fishing' },
        },
      },
    ],
  });

  const collection = item('collection-module', 'made-for', {
    background: background(),
    headline: 'Made for',
    headlineColor: INK,
    columnBackgroundColor: '#f4f5f3',
    columns: [
      ['First steps', 'runningShoe-Ember-Ocean-front', 'running-shoes'],
      ['Last laps', 'swimGoggles-Ocean-Ember-front', 'paddling-gear'],
      ['Cold hands', 'gloves-Crimson-Snow-front', 'accessories'],
      ['Warm evenings', 'grill-Crimson-Dune-front', 'camp-kitchen'],
    ].map(([headline = '', picture = '', category]) => ({
      headline,
      headlineColor: INK,
      image: image(picture),
      imageAlt: headline,
      ctas: [cta('Shop', { category })],
    })),
  });

  const slides = item('content-slider', 'from-the-journal', {
    background: background('#ffffff', '10'),
    headline: 'Plan something',
    headlineSizeMobile: '3',
    slides: [
      ['Night under stars', 'night-camp', { pageID: 'lake-season' }],
      ['First snow', 'first-snow', { category: 'winter-sports' }],
      ['Friday night game', 'court-night', { category: 'basketball-hoops' }],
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

  const story = item('story-module', 'opening-day', {
    background: background('#eef1e6'),
    image: {
      moduleImage: image('opening-day'),
      mobilePosition: 'bottom',
      imagePadding: '0px',
      imageAlt: 'A bat and a glove on a field',
    },
    message: text('Opening day', 'Break in the glove now, thank yourself in June.'),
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

  const block = (kind: string, headline: string, color: string) => ({
    ...item('personalized-recommender-block', `your-${kind.replaceAll(' ', '-')}`, {}),
    headline,
    background: color,
    blockType: {
      recommenderType: 'search',
      limit: 4,
      threshold: 0,
      filterString: '',
      tiles: [
        {
          tileType: { value: kind, subtitle: 'Ready when you are' },
          fallbackType: {
            recommenderType: 'search',
            limit: 4,
            threshold: 0,
            filterString: 'brand:Tarnfell',
            alternativeTitle: 'Worth a look',
            ctas: [],
          },
        },
      ],
    },
  });

  const yours = item('personalized-recommender', 'yours', {
    recommenders: [
      block('recently viewed', 'Seen lately', '#f4f5f3'),
      block('cart', 'In your cart', '#fbf1e4'),
      block('saved items', 'Saved', '#e9f0f3'),
    ],
  });

  const gifts = item('centered-campaign', 'gift-cards', {
    background: background('#8f2430'),
    message: text('The right size, every time', 'Gift cards by mail or e-mail.', {
      headlineColor: '#ffffff',
      bodyCopyColor: '#ffffff',
    }),
    messagePadding: { paddingTop: 10, paddingBottom: 10 },
    ctas: [
      cta('Buy a gift card', { productID: 'GiftCard' }, { bgColor: '#ffffff', textColor: INK }),
    ],
  });

  return page(
    'Homepage',
    [hero, categories],
    [forYou, trending, cards],
    [
      item('text-divider', 'gear-for-every-day', {
        message: 'Gear for every day',
        modulePadding: '20',
      }),
      collection,
      slides,
    ],
    [
      item('image-banner', 'home-gym', {
        mobileImage: image('home-gym'),
        imageAltText: 'A small gym at home',
        fullWidth: true,
        modulePadding: '0',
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
