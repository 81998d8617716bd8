/*
 * Builds the landing pages that present the card, one for each kind of shopper. The pages share
 * one layout, a welcome and a list of points, and differ only in the five texts and picture names
 * given to `landing`. The document lookup merges the exported table into its pages and calls the
 * function under the requested key.
 */
import { background, cta, INK, image, item, page, RED } from './document';

/**
 * `name` is the page title and also the start of both item names, as in 'my-card-welcome' and
 * 'my-card-points', so it must differ from page to page to keep them apart.
 */
const landing = (
  name: string,
  picture: string,
  headline: string,
  bodyCopy: string,
  label: string,
) =>
  page(name, [
    item('centered-campaign', `${name}-welcome`, {
      background: background('#eef2f4'),
      message: {
        headline,
        headlineColor: INK,
        bodyCopy,
        bodyCopyColor: INK,
        headlineImage: image(picture),
        headlineImageAlt: 'The Quorvel card',
        headlineImagePosition: 'above headline',
        mobileTextSize: '3',
      },
      ctas: [cta(label, { category: 'all' }, { bgColor: RED })],
    }),
    item('rich-text-json', `${name}-points`, {
      text: [
        {
          type: 'markdown',
          data: '### How it works\n\n- Points on every purchase\n- Rewards twice a year',
        },
      ],
    }),
  ]);

/** The card's landing page for each kind of shopper. */
export const cardPages = {
  // The key is what the app requests; 'noncardholder' only names the page and its items.
  visanoncardholder: () =>
    landing(
      'noncardholder',
      'card-standard',
      '$30 off today',
      'Apply in two minutes.',
      'Keep shopping',
    ),
  cardholder: () =>
    landing(
      'my-card',
      'card-standard',
      'Three points a dollar',
      'Thank you for carrying it.',
      'Earn points',
    ),
  premiercardholder: () =>
    landing(
      'my-premier',
      'card-premier',
      'Five points a dollar',
      'The most we give.',
      'Earn points',
    ),
};
