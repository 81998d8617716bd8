/*
 * Builds five 'card-slider' items whose cards come from three helpers, one for each card type:
 * text on a picture, a picture alone, and a block of products. Each helper holds working defaults
 * and spreads the caller's extra fields last, so a sample states only what is special about it.
 * The list is a function of the World because pinned products need ids from that world's
 * catalogue.
 */
import { catalogue } from '../../catalogue/catalogue';
import type { World } from '../../world';
import { background, cta, INK, image, item } from '../document';
import { LONG } from './faults';

/**
 * Fields in more replace the defaults whole, without a deep merge: { ctas: [] } leaves no cta at
 * all, and { subhead: '', bodyCopy: '' } blanks those two texts but keeps the headline.
 */
const textCard = (picture: string, textPosition: string, more: object = {}) => ({
  type: 'imageText',
  items: {
    image: image(picture),
    imageAlt: '',
    textPosition,
    colorBlock: 'rgba(29, 29, 29, 0.78)',
    subhead: 'New season',
    subheadColor: '#e3b244',
    headline: 'Out before breakfast',
    headlineColor: '#ffffff',
    mobileTextSize: '2',
    bodyCopy: 'Tuned, packed and ready to go.',
    bodyCopyColor: '#ffffff',
    ctas: [
      cta('Shop bikes', { category: 'bikes' }),
      { ...cta('See all', { category: 'all' }), showAsLink: true },
    ],
    ...more,
  },
});

/**
 * A card becomes a link only through more, which has to bring both imageIsLink and imageLink.
 */
const pictureCard = (picture: string, more: object = {}) => ({
  type: 'image',
  items: { image: image(picture), imageAlt: 'A day outside', ...more },
});

/**
 * Because more comes last, { recommenderType: 'search', filterString: 'brand:Nobody' } turns the
 * default 'trending' into a search. There is no default limit.
 */
const products = (title: string, more: object) => ({
  type: 'productBlock',
  items: { recommenderType: 'trending', title, mobileTextSize: '1', bodyCopyColor: INK, ...more },
});

/**
 * Goes under account in a product card, beside the card's own recommenderType, which stays
 * 'trending' in these samples. noFallback is false unless the caller asks for it, as the team card
 * does.
 */
const following = (recommenderType: string, title: string, noFallback = false) => ({
  useAccount: true,
  recommenderType,
  title,
  noFallback,
});

/**
 * Called anew for each page, so the ids belong to the world at hand.
 */
export const cardSliders = (world: World) => {
  // Reads id straight from the result, so the title has to match a product in the catalogue.
  const idOf = (title: string) => catalogue(world).named(title).id;
  // The pinned list puts the literal 'gone' between two ids that were looked up, to show a bad
  // entry in the middle. The last item ends with a type that no helper here makes and an 'image'
  // card without items.
  return [
    item('card-slider', 'cards-pictures', {
      background: background('#eef1e6', '20'),
      cards: [
        textCard('long-way-home', 'bottom'),
        textCard('fresh-tracks', 'top', { ctas: [] }),
        pictureCard('still-morning', { imageIsLink: true, imageLink: { category: 'paddling' } }),
        textCard('city-miles', 'middle', { subhead: '', bodyCopy: '' }),
        pictureCard('quiet-corner'),
      ],
    }),
    item('card-slider', 'cards-products', {
      background: background('#cfe0e6', '20'),
      cards: [
        products('Picks of the week', {
          bodyCopy: 'Chosen by people who use it.',
          limit: 6,
          pinnedProducts: [
            idOf('Tarnfell Ridgeline Tent'),
            'gone',
            idOf('Drifthollow Heron 10 Kayak'),
          ],
          ctas: [cta('See all', { category: 'all' })],
        }),
        products('Four of a kind', { limit: 4 }),
        products('Just one', { limit: 1, bodyCopy: LONG }),
        products('Nothing found', { recommenderType: 'search', filterString: 'brand:Nobody' }),
      ],
    }),
    item('card-slider', 'cards-for-the-shopper', {
      background: { ...background('#e6ede4', '20'), mobileBackgroundImage: image('contours') },
      cards: [
        products('Everybody’s favorites', {
          account: following('brand affinity', 'From your brands'),
        }),
        products('', { account: following('team affinity', 'For your teams', true) }),
        products('', { account: following('recently viewed', 'Seen lately') }),
        products('', { account: following('saved items', 'Saved for later') }),
      ],
    }),
    item('card-slider', 'cards-with-less-room', {
      background: background('#f6e4cd', '20'),
      cards: [
        textCard('first-snow', 'middle', { headline: 'Skis, boots and a thermos of tea' }),
        products('Warm again', { limit: 6, ctas: [cta('See all', { category: 'all' })] }),
      ],
    }),
    item('card-slider', 'cards-faults', {
      background: background('#f4f5f3'),
      cards: [
        textCard('lost', 'under the table', { headline: LONG, mobileTextSize: 'huge' }),
        pictureCard('under-the-stars', { imageIsLink: true }),
        { type: 'hologram', items: {} },
        { type: 'image' },
      ],
    }),
  ];
};
