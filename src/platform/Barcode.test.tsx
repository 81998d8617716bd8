import { render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Barcode, code128 } from './Barcode';

it('writes digits in pairs, with start, check and stop', () => {
  const [start, twelve, thirtyFour, check, stop] = [
    '11010011100',
    '10110011100',
    '10001011000',
    '10010011110', // (105 + 1 * 12 + 2 * 34) % 103 = 82
    '1100011101011',
  ];
  expect(code128('1234')).toBe([start, twelve, thirtyFour, check, stop].join(''));
});

it.each(['', 'é'])('draws nothing for "%s", which Code 128 cannot write', (value) => {
  const { container } = render(<Barcode height={50} moduleWidth={1.5} value={value} />);
  expect(container.innerHTML).toBe('');
});
