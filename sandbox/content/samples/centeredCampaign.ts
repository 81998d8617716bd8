/*
 * Builds three 'centered-campaign' items: one with an emblem, a color block and buttons, one with
 * links on a dark background, and one with a single button. All are constants made when the module
 * loads.
 */
import { background, cta, INK, image, item, RED } from '../document';

/**
 * messagePadding takes numbers, here 5 and 0, unlike the string paddings of other fields. The
 * links sample maps three labels to ctas that share the category 'bikes' and differ only in label.
 */
export const centeredCampaigns = [
  item('centered-campaign', 'centered-with-all', {
    background: { ...background('#f6e4cd'), mobileBackgroundImage: image('contours') },
    message: {
      headline: 'Know the way',
      bodyCopy: 'Maps, lamps and a whistle.',
      colorBlock: '#ffffff',
      headlineImage: image('emblem'),
      headlineImageAlt: 'Two red mountains',
    },
    messagePadding: { paddingTop: 5, paddingBottom: 0 },
    ctas: [
      cta('Lamps', { category: 'camping-hiking' }),
      cta('Packs', { category: 'camping-hiking' }, { bgColor: INK }),
    ],
  }),
  item('centered-campaign', 'centered-links', {
    background: background('#1f4d70'),
    message: { headline: 'Two wheels, no plan', headlineColor: '#ffffff', mobileTextSize: '2' },
    showAsLinks: true,
    ctas: ['Bikes', 'Helmets', 'Scooters'].map((label) =>
      cta(label, { category: 'bikes' }, { textColor: '#ffffff' }),
    ),
  }),
  item('centered-campaign', 'centered-one-button', {
    background: background('#ffffff'),
    message: { headline: 'Bring it back', bodyCopy: 'Sixty days, any store.' },
    ctas: [cta('How returns work', { urlSlug: '/returns' }, { bgColor: RED })],
  }),
];
