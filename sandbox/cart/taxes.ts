/*
 * Looks up what a state adds to an order: a percentage of the amount, and perhaps a fixed fee. A
 * code that isn't in a table adds nothing and raises no error.
 */
import { sumAmounts } from '@/core/format/money';
import { own } from '@/core/records/own';

/** Sales tax in percent. */
// biome-ignore format: a table
const RATES: Record<string, number> = {
  AL: 4, AK: 0, AZ: 5.6, AR: 6.5, CA: 7.25, CO: 2.9, CT: 6.35, DC: 6, DE: 0, FL: 6, GA: 4,
  HI: 4, ID: 6, IL: 6.25, IN: 7, IA: 6, KS: 6.5, KY: 6, LA: 5, ME: 5.5, MD: 6, MA: 6.25, MI: 6,
  MN: 6.875, MS: 7, MO: 4.225, MT: 0, NE: 5.5, NV: 6.85, NH: 0, NJ: 6.625, NM: 4.875, NY: 4,
  NC: 4.75, ND: 5, OH: 5.75, OK: 4.5, OR: 0, PA: 6, RI: 7, SC: 6, SD: 4.2, TN: 7, TX: 6.25,
  UT: 6.1, VT: 6, VA: 5.3, WA: 6.5, WV: 6, WI: 5, WY: 4,
};

/**
 * Compares with undefined because a rate of 0, as for OR, still belongs to a state.
 */
export const isState = (code: string): boolean => own(RATES, code) !== undefined;

/**
 * For example, 80 in CA gives 80 * 7.25 / 100 = 5.8. An unknown code gives 0, just like OR, so
 * only `isState` can tell them apart.
 */
export const taxOn = (amount: number, state: string): number =>
  sumAmounts((amount * (own(RATES, state) ?? 0)) / 100);

/** Fees that some states charge for each order, in addition to the tax. */
const FEES: Record<string, { name: string; description: string; amount: number }> = {
  CO: {
    name: 'Retail Delivery Fee',
    description: 'Colorado charges this for every order that is delivered.',
    amount: 0.28,
  },
  MN: {
    name: 'Road Improvement Fee',
    description: 'Minnesota charges this for orders that are delivered.',
    amount: 0.5,
  },
};

export function feesIn(state: string) {
  const fee = own(FEES, state);
  return fee ? [fee] : [];
}
