/*
 * Defines the parts of the home page that depend on the shopper: an advertisement for the card and
 * a block of the shopper's own products. The choice is not made here. The documents carry all
 * variants with their tags and fallbacks, and the app picks. In the card groups, the premier one
 * comes first and the one without tags last, as the general case. In the product blocks, the tile
 * names the shopper's list, and its fallback holds a search in one shop with another title.
 */
import { background, cta, INK, image, item } from './document';

/**
 * The banner for shoppers who have the card already. `name` becomes the delivery id, so the two
 * banners need different names although they are meant for different shoppers. The button leads to
 * a path and not to a category.
 */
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

/**
 * The variant for shoppers without a matching tag. Its three sections have their own background
 * colors, set to the same value so they look like one panel; change them together. The button
 * carries `useApplyNow` in place of a category or a path.
 */
const offer = item('tolv', 'card-offer', {
  settings: { fullWidth: true },
  headlineSection: {
    subheading: 'The Quorvel card',
    headlineTitle: '$30 off your first trip',
    subcopy: 'When you are approved today.',
    headlineBackgroundColor: '#dbe7ee',
    headlineTextColor: '#1f4d70',
  },
  middleSection: {
    middleBackgroundColor: '#dbe7ee',
    slide: [{ diImage: { image: image('card-standard') }, imageAlt: 'The Quorvel card' }],
  },
  bottomSection: {
    bottomBackgroundColor: '#dbe7ee',
    ctas: [cta('Learn more', { useApplyNow: true })],
  },
});

/** Advertises the card, with another text for each kind of shopper. */
export const forYou = item('personalizedContentGroup', 'card-for-you', {
  groups: [
    {
      tags: { values: [{ tag: 'visaPremierCardholder' }] },
      components: [
        cardBanner(
          'premier-points',
          'Five points on every dollar',
          'Your Premiere card earns the most this month.',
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

/** Shows the shopper's own products. If there are none, it shows `idea` with products of `shop`. */
const block = (kind: string, headline: string, color: string, idea: string, shop: string) => ({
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
          filterString: `shop:${shop}`,
          alternativeTitle: idea,
          ctas: [],
        },
      },
    ],
  },
});

/** Products that the shopper has viewed, saved or put in the cart. */
export const yours = item('personalized-recommender', 'yours', {
  recommenders: [
    block('recently viewed', 'Seen lately', '#f4f5f3', 'On the water', 'Paddling'),
    block('cart', 'In your cart', '#fbf1e4', 'On two wheels', 'Cycling'),
    block('saved items', 'Saved', '#e9f0f3', 'On the hook', 'Fishing'),
  ],
});
