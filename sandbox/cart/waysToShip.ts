/*
 * Works out which shipping methods a cart can use from its lines and the address. The products and
 * the address decide together whether the fast methods are offered, and pickup is added when some
 * line names a store.
 */
import { ValidationRegex } from '@/core/constants/validation';
import { attributesOf } from '../catalogue/catalogue';
import type { World } from '../world';
import { type CartAddress, type CartLine, isShipped } from './cart';

export interface Way {
  key: string;
  name: string;
  price: number;
  /** The least and the most days until it arrives. */
  days: [number, number];
}

export const STANDARD: Way = { key: 'standard', name: 'Standard', price: 7.99, days: [3, 6] };
/**
 * Keeps the key of `STANDARD`, so `shippingOf` treats it as standard shipping too and can make it
 * free.
 */
const FAR: Way = { ...STANDARD, price: 14.99, days: [7, 12] };
const FAST: Way[] = [
  { key: 'two-day', name: 'Two-Day', price: 17.99, days: [2, 3] },
  { key: 'next-day-air', name: 'Next-Day Air', price: 29.99, days: [1, 2] },
];
const PICKUP: Way = { key: 'store-pickup', name: 'Store Pickup', price: 0, days: [0, 1] };
const SAME_DAY: Way = { key: 'same-day', name: 'Same-Day', price: 9.99, days: [0, 0] };

export const isPostOfficeBox = ({ address1, address2 = '' }: CartAddress): boolean =>
  [address1, address2].some((line) => ValidationRegex.POBoxMatch.test(line));

const SLOW_GOODS = ['shipDropship', 'shipLtl', 'groundShippingRequired'];

/** The shipping methods for a cart. Some products and addresses exclude the fast ones. */
export function waysToShip(world: World, lines: CartLine[], address: CartAddress): Way[] {
  const shipped = lines.filter(isShipped);
  // Without shipped lines there is no standard method: the answer is same-day delivery, or an
  // empty list.
  if (!shipped.length) return lines.some((line) => line.isSameDayDelivery) ? [SAME_DAY] : [];
  const isFar = ['AK', 'HI'].includes(address.stateCode);
  const isSlow = shipped.some(({ sku }) =>
    SLOW_GOODS.some((attribute) => attributesOf(world, sku)[attribute]),
  );
  // The standard method must stay first, because `shippingOf` falls back to the first method when
  // the cart has no choice yet.
  return [
    isFar ? FAR : STANDARD,
    ...(isFar || isSlow || isPostOfficeBox(address) ? [] : FAST),
    ...(lines.some((line) => line.pickUpFromStoreId) ? [PICKUP] : []),
  ];
}
