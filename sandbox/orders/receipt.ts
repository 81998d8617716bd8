/*
 * Lays out a store purchase as lines of text in an SVG and renders that to a PNG with Resvg. The
 * text has a centred head, rows with a label on the left and an amount on the right, and a centred
 * foot. All three share one running count of lines, from which the positions and the height of the
 * picture follow.
 */
import { join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { FormatUtility } from '@/core/format/money';
import { box } from '../pictures/svg';
import type { Purchase } from './purchases';

const FONT = join(
  import.meta.dirname,
  '../../node_modules/@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf',
);

const WIDTH = 320;
const LINE = 28;

/**
 * The ampersand has to be replaced first, or the one in "&lt;" would be escaped again.
 */
const inXml = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

const textAt = (x: number, y: number, anchor: 'start' | 'middle' | 'end', text: string) =>
  `<text x="${x}" y="${y}" text-anchor="${anchor}">${inXml(text)}</text>`;

/** Draws the receipt of a purchase in a store, as a PNG. */
export function receiptPicture(purchase: Purchase) {
  const { transactionId, purchaseDate, storeName, items, paymentDetails } = purchase;
  const { paymentMethod, paymentTotals } = paymentDetails;
  const { toCurrency } = FormatUtility;
  const head = ['QUORVEL', storeName, purchaseDate.slice(0, 10), `No. ${transactionId}`, ''];
  const foot = ['', 'Thank you for shopping with us.', 'Bring it back within sixty days.'];
  // A returned item shows its amount without a minus and is marked by the word in front, while the
  // totals below carry the sign.
  const rows: [label: string, amount: string][] = [
    ...items.map(({ name, quantity, prices, transactionType }): [string, string] => [
      `${transactionType === 'RETURN' ? 'RETURN ' : ''}${quantity} x ${name}`,
      toCurrency(quantity * prices.modified),
    ]),
    ['', ''],
    ['Subtotal', toCurrency(paymentTotals.subtotal)],
    ['Tax', toCurrency(paymentTotals.tax)],
    ['TOTAL', toCurrency(paymentTotals.total)],
    ['', ''],
    ...paymentMethod.map(({ cardType, last4 = '', amount }): [string, string] => [
      `${cardType} ${last4}`,
      toCurrency(amount),
    ]),
  ];
  // The first baseline is at 56, two lines down. With two items and two payments there are 5 head
  // lines, 9 rows and 3 foot lines, so the last baseline is at 504 and the height is 560, which
  // leaves 56 at the bottom too.
  const top = (place: number) => (place + 2) * LINE;
  const end = head.length + rows.length;
  const height = top(end + foot.length + 1);
  const texts = [
    ...head.map((text, place) => textAt(WIDTH / 2, top(place), 'middle', text)),
    ...rows.flatMap(([label, amount], place) => [
      textAt(20, top(head.length + place), 'start', label),
      textAt(WIDTH - 20, top(head.length + place), 'end', amount),
    ]),
    ...foot.map((text, place) => textAt(WIDTH / 2, top(end + place), 'middle', text)),
  ];
  // The size is twice that of the viewBox, so the layout is in units of 320 across and the picture
  // is 640 pixels wide.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${2 * WIDTH}" height="${2 * height}" viewBox="0 0 ${WIDTH} ${height}" font-family="Roboto" font-size="14" fill="#2b2e33">${box(0, 0, WIDTH, height, 0, '#fbfaf5')}${texts.join('')}</svg>`;
  // Without system fonts, the text doesn't depend on what the machine has installed. The family
  // has to match the one in the SVG.
  const font = { fontFiles: [FONT], loadSystemFonts: false, defaultFontFamily: 'Roboto' };
  return Buffer.from(new Resvg(svg, { font }).render().asPng());
}
