/*
 * Composes payment and gift cards from layered SVG strings. `card` supplies the rounded
 * background, `creditCard` and `gift` add their own layouts on top, and the exported object names
 * the results. Later shapes cover earlier ones, so scenery comes before text and logos.
 */
import { type Drawing, INK, OLIVE, place, RED, sign, WHITE, wordmark } from './drawing';
import { visa } from './payments';

const WIDTH = 320;
const HEIGHT = 202;

/**
 * The clip cuts everything to the rounded corners, so scenery may run past the edge. The fixed id
 * is fine while a page holds one card.
 */
const card = (ground: string, shapes: string): Drawing => ({
  width: WIDTH,
  height: HEIGHT,
  shapes: `
    <clipPath id="card"><rect width="${WIDTH}" height="${HEIGHT}" rx="14"/></clipPath>
    <g clip-path="url(#card)"><rect width="${WIDTH}" height="${HEIGHT}" fill="${ground}"/>${shapes}</g>`,
});

/**
 * Runs from the farthest ridge to the nearest, since each covers the one before. The paths end
 * below y = 202, where the clip trims them.
 */
const ridges = (far: string, middle: string, near: string) => `
  <path fill="${far}" d="M0 128 46 92l28 20 44-50 40 42 26-20 52 48 34-26 50 40v80H0z"/>
  <path fill="${middle}" d="M0 152l52-26 40 24 50-38 62 48 40-22 76 36v40H0z"/>
  <path fill="${near}" d="M0 180c60-22 110-8 160-4s110-14 160-6v40H0z"/>`;

/**
 * Draws one outline seven times, from scale 0.35 at -14 degrees to 2.87 at 4 degrees. The
 * non-scaling stroke keeps the lines equally thin.
 */
const contours = (color: string) => `
  <g fill="none" stroke="${color}" stroke-width="1.500">
    ${[0, 1, 2, 3, 4, 5, 6]
      .map(
        (ring) =>
          `<path transform="translate(236 66) rotate(${-14 + ring * 3}) scale(${0.35 + ring * 0.42})" vector-effect="non-scaling-stroke" d="M-52 4c-4-24 14-44 42-42 18 1 26 14 44 16 20 3 30 18 22 34-8 17-28 14-46 22-24 10-58 0-62-30z"/>`,
      )
      .join('')}
  </g>`;

const chip = `
  <g transform="translate(24 78)">
    <rect width="40" height="30" rx="5" fill="#E3C878"/>
    <path fill="none" stroke="#A98B3C" stroke-width="1.400" d="M0 10h13v10H0M40 10H27v10h13M13 0v30M27 0v30"/>
  </g>`;

const creditCard = (ground: string, scenery: string) =>
  card(
    ground,
    `${scenery}${place(24, 22, 0.5, wordmark(WHITE, WHITE))}${chip}${place(236, 146, 2.6, visa(WHITE))}`,
  );

const gift = (ground: string, lines: string, words: string) =>
  card(
    ground,
    `${contours(lines)}${place(24, 24, 0.62, wordmark(WHITE, WHITE))}
     <text x="24" y="178" fill="${WHITE}" font-family="Oswald" font-weight="700" font-size="21" letter-spacing="1.500">${words}</text>`,
  );

const standard = creditCard('#E9A15B', ridges('#C8643C', '#8F3B32', '#4B2327'));
const premium = creditCard('#3A4750', ridges('#2C373F', '#1F282E', '#12181C'));

/**
 * The scale sets the file's size: 3 gives 960 by 606 pixels and 1 gives 320 by 202. `premium` sets
 * none and gets the default.
 */
export const cards = {
  blankGiftCard: card(RED, `${contours('#E5485C')}${place(112, 53, 1.5, sign(WHITE))}`),
  quorvelVisaLarge: { ...standard, scale: 3 },
  quorvelVisaSmall: { ...creditCard(OLIVE, contours('#7E7E60')), scale: 1 },
  quorvelVisaSmallNew: { ...standard, scale: 1 },
  quorvelVisaSmallPremiere: premium,
  visaRewardsGiftCard: gift(OLIVE, '#7E7E60', 'REWARDS'),
  visaRewardsPremiereGiftCard: gift(INK, '#3C3C3C', 'PREMIERE REWARDS'),
};
