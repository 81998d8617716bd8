import { sumAmounts } from '@/core/format/money';
import { own } from '@/core/records/own';
import type { Offer } from '../wallet/offer';
import { findOffer } from '../wallet/offers';
import type { Cart } from './cart';

/** Discount codes that any shopper can enter. */
const COUPONS: Record<string, Offer> = {
  LAKE10: { kind: 'cart-discount', takesOff: { percent: 10 } },
  HARBOR25: { kind: 'cart-discount', takesOff: { amount: 25 }, minimumSubtotal: 200 },
  SHIPSHAPE: { kind: 'cart-discount', takesOff: 'shipping' },
};

export const findCoupon = (code: string) => own(COUPONS, code);

/** The discount from one offer or coupon. `itemText` is its key. */
interface Adjustment {
  itemText: string;
  price: number;
}

/** Carts list offers without the number at the end: "camp-week" for "camp-week_12". */
export const baseKeyOf = (key: string): string => key.replace(/_\d+$/, '');

/** The discounts from a cart's offers and coupons. `subtotal` is the price of its products. */
export function discountsOf(
  { offers, coupons }: Pick<Cart, 'offers' | 'coupons'>,
  subtotal: number,
) {
  const earned = [
    ...offers.map((key) => ({ itemText: key, ...findOffer(key) })),
    ...coupons.map((code) => ({ itemText: code, ...findCoupon(code) })),
  ].filter(({ minimumSubtotal = 0 }) => subtotal > 0 && subtotal >= minimumSubtotal);

  const offOrder: Adjustment[] = [];
  let left = subtotal;
  for (const { itemText, takesOff } of earned) {
    if (!takesOff || takesOff === 'shipping') continue;
    const worth = 'amount' in takesOff ? takesOff.amount : (subtotal * takesOff.percent) / 100;
    const price = Math.min(left, sumAmounts(worth));
    left = sumAmounts(left, -price);
    if (price) offOrder.push({ itemText, price });
  }
  const freeShipping = earned.find(({ takesOff }) => takesOff === 'shipping')?.itemText;
  return { offOrder, freeShipping, earned: earned.map(({ itemText }) => itemText) };
}
