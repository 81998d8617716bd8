/*
 * Builds a lookup of ready-made content documents by key: a card slider, a video, short texts and
 * image banners. The rows of `TEXTS` and `PICTURES` become documents through `item` when the
 * module loads, while the slider and the video are written out in full. The documents are built
 * once and shared by all readers, so a caller that changed one would change it for later readers
 * too.
 */
import { mediaAddress } from '../http/media';
import { background, INK, image, item, RED } from './document';

/** A headline and a text that screens load by key. */
export const text = (name: string, headline: string, body: string, bulletPoint: string[] = []) =>
  item('app-text-module', name, {
    textModules: [
      {
        headline,
        headlineTextAlign: 'center',
        headlineTextColor: INK,
        body,
        bodyTextAlign: 'center',
        bodyTextColor: INK,
        bulletPoint,
        bulletPointColor: INK,
      },
    ],
  });

/**
 * Each row holds the arguments of `text`: the key, the headline, the body and perhaps bullets. A
 * row without bullets passes undefined, which the default of `text` turns into an empty list:
 * "return-policy" gets three bullet points, "service-assembly" gets []. The key is also the
 * document's name, so renaming it changes both.
 */
const TEXTS: [key: string, headline: string, body: string, bullets?: string[]][] = [
  ['age-cart-restriction', 'Proof of Age', 'Please have your ID ready. You must be at least'],
  [
    'e-checkpoint-cart-restriction',
    'Background Check',
    'We check your details before it leaves the store.',
  ],
  [
    'firearm-cart-restriction',
    'Pick Up in Store',
    'Bring your ID. The paperwork takes about half an hour.',
  ],
  ['knife-cart-restriction', 'Local Rules Apply', 'Some towns do not allow blades of this length.'],
  [
    'liability-cart-restriction',
    'Use It Safely',
    'By buying this you agree to follow the safety leaflet.',
  ],
  [
    'return-policy',
    'Sixty Days',
    'Bring it back to any store or send it to us.',
    ['With its label', 'Clean and dry', 'Gift cards stay yours'],
  ],
  [
    'route-terms-and-conditions',
    'Package Protection',
    'Lost, stolen or broken on the way? You get a new one.',
  ],
  [
    'pdp-pfas-details',
    'Treated Fabric',
    'This product contains chemicals that last for a very long time.',
  ],
  ['service-assembly', 'Expert Assembly', 'We put it together, check every bolt and take the box.'],
  [
    'visa-landing-page-content',
    'The Quorvel Card',
    'Three points on every dollar, here and in every store.',
    ['No yearly fee', 'Rewards twice a year'],
  ],
  [
    'unlink-visa-warning',
    'Unlink Your Card?',
    'Your points stay, but you will no longer see them here.',
  ],
  [
    'wallet-link-error-already-linked',
    'Already Linked',
    'This card belongs to another Quorvel account.',
  ],
  [
    'wallet-link-error-match-not-found',
    'No Match',
    'We found no card with these details. Please check them.',
  ],
  [
    'wallet-link-instead-warning',
    'Take the Card Over?',
    'The other account will no longer show this card.',
  ],
  [
    'wallet-link-retry-failure',
    'Still No Match',
    'Please call the number on the back of your card.',
  ],
  [
    'wallet-enable-digital-rewards',
    'Rewards at Once',
    'Turn on digital rewards and spend them the same day.',
  ],
  [
    'wallet-link-enable-digital-rewards',
    'One More Thing',
    'Get your rewards in the app instead of by mail?',
  ],
  [
    'wallet-noncardholder-header',
    'Earn on Every Trip',
    'The Quorvel card gives three points on every dollar.',
  ],
];

/**
 * Each row has the key, the picture name for `image` and the alternative text. Keys are matched
 * exactly, capitals included: "wedding-registry-header" would not find "Wedding-Registry-Header".
 */
const PICTURES: [key: string, picture: string, alt: string][] = [
  ['myquorvel-banner', 'morning-run', 'Two running shoes'],
  ['registry-landing-header', 'gift-table', 'A gift card on a table'],
  ['Wedding-Registry-Header', 'lake-camp', 'A tent for two by a lake'],
  ['Baby-Registry-Header', 'home-gym', 'A quiet room'],
  ['Holiday-Registry-Header_A', 'first-snow', 'Skis in the snow'],
  ['Holiday-Registry-Header_B', 'court-night', 'A basketball hoop'],
  ['Custom-Registry-Header', 'trail-ride', 'A bike in the woods'],
];

/** One step of a service. */
const card = (subhead: string, headline: string, bodyCopy: string) => ({
  subhead,
  subheadColor: RED,
  headline,
  headlineColor: INK,
  bodyCopy,
  bodyCopyColor: INK,
});

/**
 * The subheads "First", "Then" and "At last" tie the cards to their order, so moving one means
 * rewording them.
 */
const tuneUp = item('card-slider-content', 'service-tune-up', {
  background: background('#eef1e6', '24'),
  cards: [
    card('First', 'Cleaned', 'Of mud, salt and whatever the season left behind.'),
    card('Then', 'Adjusted', 'Every strap, screw and cable, until it fits like new.'),
    card('At last', 'Tried', 'By somebody who knows how it should feel.'),
  ],
});

/**
 * The video URL is built before there is a request, so it holds the placeholder host of
 * `mediaAddress`. An answer with this document has to pass through `withMedia` to get the host
 * that the client used.
 */
const carePlan = item('video-module', 'service-care-plan', {
  videoURL: mediaAddress('/videos/lake-camp.mp4'),
  videoPlaceholderImage: image('lake-camp'),
  message: {
    headline: 'Wherever you take it',
    mobileTextSize: '1',
    bodyCopy: 'If it breaks, we mend it. If we cannot, you get a new one.',
  },
});

/**
 * The slider and the video are filed under the name in their `_meta`, the rows under their first
 * element. A later entry replaces an earlier one with the same key, so a picture row would win
 * over a text row.
 */
export const texts: Record<string, object> = Object.fromEntries([
  ...[tuneUp, carePlan].map((document) => [document._meta.name, document]),
  ...TEXTS.map(([key, headline, body, bullets]) => [key, text(key, headline, body, bullets)]),
  ...PICTURES.map(([key, picture, imageAltText]) => [
    key,
    item('image-banner', key, { mobileImage: image(picture), imageAltText, fullWidth: true }),
  ]),
]);
