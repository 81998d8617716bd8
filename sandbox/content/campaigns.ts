/*
 * Builds the landing pages of three campaigns out of the helpers in the document module. The page
 * functions are exported in one table, which the document lookup merges into its own pages, and a
 * page is put together only when its function is called. They need nothing from the world, so a
 * page is the same at any time. Item names must differ within a page, because the delivery ids are
 * made from them and the content test rejects duplicates.
 */
import { background, cta, INK, image, item, message, page, RED, tile } from './document';

const WHITE = '#ffffff';

/**
 * A row of up to ten products found by their shop. The quotes in the filter are needed because
 * shop names can contain a space: 'Winter Sports' gives shop:"Winter Sports", which a filter
 * without quotes would not read as one value.
 */
const searchRow = (name: string, title: string, shop: string) =>
  item('algolia-recommender', name, {
    recommenderType: 'search',
    title,
    filterString: `shop:"${shop}"`,
    limit: 10,
  });

/**
 * The two arrays become two slots, named 'Lake Season-0' and 'Lake Season-1' after the title and
 * their position. In the scroller, `undefined` as the first argument of `background` keeps the
 * default transparent color while the padding is set to '8'; `null` would not select the default.
 */
const lakeSeason = () =>
  page(
    'Lake Season',
    [
      item('image-banner', 'lake-season-banner', {
        mobileImage: image('quiet-water'),
        imageAltText: 'A fishing rod by the lake',
        fullWidth: true,
      }),
      item('text-divider', 'lake-season-title', { message: 'Lake season', modulePadding: '24' }),
      item('scroller', 'lake-season-gear', {
        background: background(undefined, '8'),
        links: [
          tile('Kayaks', 'kayak-Crimson-Sunflower-front', 'kayaks'),
          tile('Boards', 'paddleboard-Teal-Sunflower-front', 'paddleboards'),
          tile('Vests', 'lifeVest-Ember-Sunflower-front', 'paddling-gear', {
            bannerText: 'Wear it',
          }),
          tile('Rods', 'rod-Ocean-Ember-front', 'rods'),
          tile('Lures', 'lure-Crimson-Sunflower-front', 'baits-lures'),
        ],
      }),
    ],
    [
      searchRow('lake-season-boats', 'On the water', 'Paddling'),
      item('campaign-module', 'lake-season-night', {
        background: background('#24364a'),
        image: {
          moduleImage: image('night-camp'),
          imagePadding: '0px',
          imageAlt: 'A tent under the stars',
        },
        message: message('Stay for the stars', 'A tent, a lantern, and something on the grill.', {
          mobileTextSize: '2',
          colorBlock: WHITE,
        }),
        ctas: [cta('Shop tents', { category: 'tents' })],
      }),
    ],
  );

/**
 * The hero writes out its message instead of calling `message`, so it sends no body color,
 * alignment or text size. The columns are made from short rows of headline, picture and category:
 * ['Dry', 'puffer-Ember-Charcoal-front', 'jackets'] becomes a column whose headline is also the
 * alt text of its picture, with a red 'Shop' link to jackets. The order within a row matters,
 * since all three are strings.
 */
const firstSnow = () =>
  page(
    'First Snow',
    [
      item('banner-module', 'first-snow-hero', {
        background: background('#cfe0e6'),
        image: {
          moduleImage: image('first-snow'),
          imagePadding: '0px',
          imageAlt: 'Skis and a board in the snow',
        },
        message: {
          headline: 'It smells like snow',
          headlineColor: INK,
          bodyCopy: 'Wax now. The hill opens without asking.',
          colorBlock: WHITE,
        },
        ctas: [
          cta('Skis and boards', { category: 'skis-snowboards' }),
          cta('Sleds', { category: 'snow-gear' }, { bgColor: INK }),
        ],
      }),
      searchRow('first-snow-gear', 'For the hill', 'Winter Sports'),
    ],
    [
      item('collection-module', 'first-snow-layers', {
        background: { ...background(), mobileBackgroundImage: image('contours') },
        headline: 'Three layers',
        headlineColor: INK,
        columnBackgroundColor: WHITE,
        showAsLinks: true,
        columns: [
          ['Close', 'socks-Ocean-Snow-front', 'accessories'],
          ['Warm', 'hoodie-Plum-Blush-front', 'hoodies-sweatshirts'],
          ['Dry', 'puffer-Ember-Charcoal-front', 'jackets'],
          ['And a hat', 'beanie-Crimson-Snow-front', 'accessories'],
        ].map(([headline = '', picture = '', category]) => ({
          headline,
          image: image(picture),
          imageAlt: headline,
          ctas: [cta('Shop', { category }, { textColor: RED })],
        })),
      }),
      item('image-banner', 'first-snow-tracks', {
        mobileImage: image('fresh-tracks'),
        imageAltText: 'A snowboard between the mountains',
        fullWidth: true,
      }),
    ],
  );

/**
 * A page with a single slot. The lessons module has a dark background, so white replaces the
 * default dark texts, and its buttons swap to dark text on white. This works because the helpers
 * spread the caller's values after their defaults.
 */
const homeCourt = () =>
  page('Home Court', [
    item('story-module', 'home-court-story', {
      background: background('#f3d9c2'),
      image: {
        moduleImage: image('home-court'),
        imagePadding: '0px',
        imageAlt: 'A basketball hoop at sunset',
      },
      message: message('Home court', 'Next basket wins. Again.', {
        subhead: 'Driveway rules',
        subheadColor: RED,
      }),
      ctas: [cta('Shop hoops', { category: 'basketball-hoops' })],
      links: [
        tile('Balls', 'basketball-Ember-Charcoal-front', 'balls'),
        tile('Shoes', 'sneaker-Snow-Crimson-front', 'sneakers', { bannerText: 'New' }),
        tile('Shorts', 'shorts-Ocean-Snow-front', 'clothing'),
      ],
    }),
    searchRow('home-court-team', 'For the whole team', 'Team Sports'),
    item('centered-campaign', 'home-court-lessons', {
      background: background('#4f7f92'),
      message: message('Learn the hook shot', 'Saturdays, in every store.', {
        headlineColor: WHITE,
        bodyCopyColor: WHITE,
        mobileTextSize: '2',
      }),
      ctas: [
        cta('See lessons', { category: 'lessons' }, { bgColor: WHITE, textColor: INK }),
        cta('Events', { category: 'store-events' }, { bgColor: WHITE, textColor: INK }),
      ],
    }),
  ]);

/**
 * The keys are the ones by which the documents are requested, not the page titles. Renaming one
 * makes its page unreachable under the old key, and the content test lists them too.
 */
export const campaignPages = {
  'lake-season': lakeSeason,
  'first-snow': firstSnow,
  'home-court': homeCourt,
};
