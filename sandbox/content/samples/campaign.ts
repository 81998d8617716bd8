/*
 * Builds four 'campaign-module' items that differ in which parts are present: everything, a
 * picture placed at the bottom, an emblem without picture or ctas, and overlong or odd values.
 * They are constants made at load time and take nothing from a World. The overlong text is LONG
 * from faults.ts, used for three message fields at once.
 */
import { background, cta, INK, image, item, RED } from '../document';
import { LONG } from './faults';

/**
 * headline, headlineSpan and headline2 are pieces of one phrase: 'Wax', 'before' and 'you need to'
 * read as "Wax before you need to", with RED for the middle piece. imageIsLink and imageLink are
 * set as a pair. In 'campaign-picture-below' the padding '0 7px 7px' means, as CSS shorthand, none
 * at the top and 7px at the sides and the bottom. 'huge' stands where the other items use digits
 * such as '6' and '1'.
 */
export const campaigns = [
  item('campaign-module', 'campaign-with-all', {
    background: background('#cfe0e6'),
    image: {
      moduleImage: image('first-snow'),
      imagePadding: '0px',
      imageAlt: 'Skis in the snow',
      imageIsLink: true,
      imageLink: { category: 'winter-sports' },
    },
    message: {
      subhead: 'It is coming',
      subheadColor: RED,
      headline: 'Wax',
      headlineSpan: 'before',
      spanTextColor: RED,
      headline2: 'you need to',
      bodyCopy: 'Last year’s edges, this year’s snow.',
      markdown: 'Free with **every** tune-up until *Sunday*.',
      colorBlock: '#ffffff',
    },
    ctas: [
      cta('Skis', { category: 'winter-sports' }),
      cta('Sleds', { category: 'snow-gear' }, { bgColor: INK }),
      cta('Gloves', { category: 'accessories' }, { bgColor: INK }),
    ],
  }),
  item('campaign-module', 'campaign-picture-below', {
    background: background('#24364a'),
    image: {
      moduleImage: image('night-camp'),
      mobilePosition: 'bottom',
      imagePadding: '0 7px 7px',
    },
    message: {
      headline: 'Leave the light on',
      headlineColor: '#ffffff',
      mobileTextSize: '6',
      mobileAlign: 'left',
    },
    showAsLinks: true,
    ctas: [
      cta('Lanterns', { category: 'camping-hiking' }, { textColor: '#e3b244' }),
      cta('Headlamps', { category: 'camping-hiking' }, { textColor: '#e3b244' }),
    ],
  }),
  item('campaign-module', 'campaign-emblem', {
    background: background('#eef1e6'),
    message: {
      subhead: 'Members first',
      headline: 'Early doors',
      headlineImage: image('emblem'),
      headlineImageAlt: 'Two red mountains',
      headlineImagePosition: 'above subhead',
      mobileTextSize: '1',
    },
  }),
  item('campaign-module', 'campaign-faults', {
    background: background('#f4f5f3'),
    image: { moduleImage: image('lost'), imagePadding: '0px' },
    message: { subhead: LONG, headline: LONG, bodyCopy: LONG, mobileTextSize: 'huge' },
    ctas: [cta('Shop everything for the weekend and the weekend after', {})],
  }),
];
