import { Resvg } from '@resvg/resvg-js';
import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { readCode128 } from '@/testing/readCode128';
import { Barcode, code128 } from './Barcode';

it('encodes digits in pairs, with start, check and stop patterns', () => {
  const [start, twelve, thirtyFour, check, stop] = [
    '11010011100',
    '10110011100',
    '10001011000',
    '10010011110', // (105 + 1 * 12 + 2 * 34) % 103 = 82
    '1100011101011',
  ];
  expect(code128('1234')).toBe([start, twelve, thirtyFour, check, stop].join(''));
});

it.each(['', 'é'])('draws nothing for "%s", which Code 128 cannot encode', (value) => {
  const { container } = render(<Barcode height={50} moduleWidth={1.5} value={value} />);
  expect(container.innerHTML).toBe('');
});

it.each([
  ['a gift card', '6006490000000000041', 1.5],
  ['an offer', '9900112216', 2.9],
  ['a ticket', 'QCLIMBING-CLUB-NEXT-SPRING', 1.1],
  ['the longest id', 'Quorvel/2026_spring~offer-0123', 0.98],
  ['one character', '7', 29],
])('a scanner can read the code of %s on a narrow phone', (_, value, moduleWidth) => {
  const { container } = render(<Barcode height={50} moduleWidth={moduleWidth} value={value} />);
  const code = container.querySelector('svg') as SVGElement;
  const room = 324;
  code.setAttribute('width', String(Math.min(Number(code.getAttribute('width')), room)));
  code.setAttribute('xmlns', 'http://www.w3.org/2000/svg');
  const zoom = { fitTo: { mode: 'zoom', value: 3 } as const, background: 'white' };
  const { width, height, pixels } = new Resvg(code.outerHTML, zoom).render();
  expect(readCode128({ width, height, data: pixels })).toBe(value);
});
