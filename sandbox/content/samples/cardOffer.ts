/*
 * Builds three 'tolv' items, whose content is split into headline, middle and bottom sections
 * instead of one message. A small helper shapes each picture of the middle section, and the items
 * then leave out sections in turn.
 */
import { cta, image, item } from '../document';

/**
 * Nests the picture as diImage.image, one level deeper than the moduleImage of a banner.
 */
const slide = (picture: string, imageAlt: string) => ({
  diImage: { image: image(picture) },
  imageAlt,
});

/**
 * 'offer-pictures-alone' has a subcopy but no headlineTitle, and its text says what to expect. One
 * cta carries useApplyNow and the other a urlSlug, so both sorts of link appear.
 */
export const cardOffers = [
  item('tolv', 'offer-with-all', {
    headlineSection: {
      subheading: 'Card and rewards',
      headlineTitle: 'Better together',
      subcopy: 'Three points on every dollar, and five on your birthday.',
      headlineBackgroundColor: '#eef2f4',
      headlineTextColor: '#1f4d70',
    },
    middleSection: {
      middleBackgroundColor: '#eef2f4',
      slide: [
        slide('card-standard', 'The Quorvel card'),
        slide('plus', 'plus'),
        slide('EGC_Outdoors', 'A reward'),
      ],
    },
    bottomSection: {
      bottomBackgroundColor: '#1f4d70',
      ctas: [
        cta('Apply now', { useApplyNow: true }),
        cta('Learn more', { urlSlug: '/visacard/' }, { bgColor: '#ffffff', textColor: '#1f4d70' }),
      ],
    },
  }),
  item('tolv', 'offer-pictures-alone', {
    settings: { fullWidth: true },
    headlineSection: { subcopy: 'Not shown without a headline' },
    middleSection: { middleBackgroundColor: '#f6e4cd', slide: [slide('card-premier', 'Premiere')] },
  }),
  item('tolv', 'offer-web-only', {
    settings: { hideOnApp: { hideOnAndroid: true } },
    headlineSection: { headlineTitle: 'Only on other phones' },
  }),
];
