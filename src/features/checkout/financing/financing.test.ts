/*
 * Checks the financing helpers without rendering or network: formula results, page addresses and
 * the choice of a banner. The banner cases share one set of ranges, two of which overlap on
 * purpose.
 */
import { describe, expect, test } from 'vitest';
import { type BannerData, buildBanner } from './banner';
import { PromotionType } from './flows';
import { installmentOf } from './formula';
import { pageOf } from './pages';

describe('an installment', () => {
  // The cases cover bracket and operator precedence, a minus before a value, and subtraction from
  // left to right: 10 - 4 - 3 is 3, not 9.
  test.each([
    ['loanAmount / 12', 150, '12.50'],
    ['(loanAmount + loanAmount * 0.1) / 10', 200, '22.00'],
    ['2 + 3 * -loanAmount', 4, '-10.00'],
    ['10 - 4 - 3', 0, '3.00'],
  ])('of %s for %s', (formula, amount, expected) => {
    expect(installmentOf(formula, amount)).toBe(expected);
  });

  // These fail at different points: `alert(1)` while splitting into tokens, the open bracket while
  // parsing, and the rest at the final check of the result.
  test.each(['loanAmount / 0', 'alert(1)', 'loanAmount loanAmount', '(1 + 2', '', '1 +'])(
    'is refused for "%s"',
    (formula) => {
      expect(() => installmentOf(formula, 100)).toThrow();
    },
  );
});

test('only opens pages of the financing service', () => {
  const base = 'https://pay.example';
  expect(pageOf(base, '/landing?id=1')).toBe('https://pay.example/landing?id=1');
  // Each path is appended directly to the host, so it changes the origin: the first turns
  // `pay.example` into a user name, the second lengthens the host and the third adds a port.
  for (const path of ['@evil.example/', '.evil.example/', ':8443/x']) {
    expect(() => pageOf(base, path)).toThrow();
  }
});

describe('a banner', () => {
  const text = (words: string) => [{ tag: 'Text', children: words }];
  const range = (min: number, max: number) => ({
    min,
    max,
    offers: {
      checkoutBanner: text(`EMI_AMOUNT from ${min}`),
      checkEligibilityBanner: text(`check ${min}`),
      formula: 'loanAmount / 10',
    },
  });
  // 950 lies in both 500–1000 and 900–2000, so checkout falls back to its no-offers banner and
  // eligibility shows nothing.
  const data: BannerData = {
    finalOffersData: [range(0, 500), range(500, 1000), range(900, 2000)],
    noOffersData: {
      'no-offers-checkout': text('Pay later REG_ICON'),
      'no-offers-check-eligibility': text('See if you qualify'),
    },
  };
  const { CHECKOUT, ELIGIBILITY } = PromotionType;

  test.each([
    [CHECKOUT, 450, '45.00 from 0'],
    [CHECKOUT, 500, '50.00 from 500'],
    [ELIGIBILITY, 500, 'check 500'],
    [CHECKOUT, 950, 'Pay later ®'],
    [ELIGIBILITY, 950, undefined],
    [ELIGIBILITY, undefined, 'See if you qualify'],
  ])('at "%s" for %s dollars shows "%s"', (type, amount, expected) => {
    const banner = buildBanner(data, 'https://pay.example', type, amount);
    expect(banner?.elements[0]?.children).toBe(expected);
  });

  test('is empty if the data isn’t a list', () => {
    const noOffersData = { 'no-offers-checkout': 'Pay later' as never };
    expect(buildBanner({ noOffersData }, 'https://pay.example', CHECKOUT)?.elements).toEqual([]);
  });
});
