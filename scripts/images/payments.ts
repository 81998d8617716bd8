/*
 * Turns icon paths into payment images: small framed plates and one wide button. The icons use a
 * 24 by 24 canvas, so `place` enlarges and centers them.
 */
import { siApplepay, siGooglepay, siPaypal, siVisa } from 'simple-icons';
import { type Drawing, INK, place, WHITE } from './drawing';

/** A logo on a canvas of 24 by 24. */
const mark = ({ path }: { path: string }, color: string) => `<path fill="${color}" d="${path}"/>`;

/** The logo without its frame. */
const applePay = (color: string) =>
  `<clipPath id="inside"><path d="M1.500 6h21v12h-21z"/></clipPath>
   <g clip-path="url(#inside)">${mark(siApplepay, color)}</g>`;

export const visa = (color: string) => mark(siVisa, color);

/**
 * The border is inset by half its stroke, so that it isn't cut off. To center a logo at scale
 * 1.75, which is 42 units wide, use x = (60 - 42) / 2 = 9 and y = (40 - 42) / 2 = -1.
 */
const plate = (shapes: string): Drawing => ({
  width: 60,
  height: 40,
  shapes: `<rect x=".75" y=".75" width="58.500" height="38.500" rx="5" fill="${WHITE}" stroke="#CCC" stroke-width="1.500"/>${shapes}`,
});

export const payments = {
  applePay: plate(place(3, -7, 2.25, applePay(INK))),
  googlePay: plate(place(9, -1, 1.75, mark(siGooglepay, INK))),
  paypal: plate(place(18, 8, 1, mark(siPaypal, '#003087'))),
  logoVisa: plate(place(9, -1, 1.75, visa('#1A1F71'))),
  'checkout-with-apple-pay': {
    width: 280,
    height: 48,
    shapes: `
      <rect width="280" height="48" rx="6" fill="${INK}"/>
      <text x="38" y="31" fill="${WHITE}" font-family="Roboto" font-weight="500" font-size="19">Check out with</text>
      ${place(165, -12, 3, applePay(WHITE))}`,
  },
};
