/*
 * Keeps a fixed table of offers and finds an offer by its key. The key type and the list of keys
 * are derived from the table, so a new entry needs no other change here. Lookups go on to
 * `CLUB_OFFERS`, which neither of the two covers.
 */
import { own } from '@/core/records/own';
import { CLUB_OFFERS } from './clubOffers';
import type { Offer } from './offer';

/** Offers by key. Carts list them without the number at the end: "camp-week" for "camp-week_12". */
const OFFERS = {
  'welcome-10': { kind: 'cart-discount', takesOff: { amount: 10 }, minimumSubtotal: 50 },
  'camp-week_12': { kind: 'cart-discount', takesOff: { percent: 12 } },
  'free-shipping': { kind: 'cart-discount', takesOff: 'shipping', minimumSubtotal: 25 },
  'birthday-5': { kind: 'cart-discount', takesOff: { amount: 5 } },
  'big-haul-50': { kind: 'cart-discount', takesOff: { amount: 50 }, minimumSubtotal: 400 },
  'TOLV-25': { kind: 'cart-discount', takesOff: { amount: 25 }, minimumSubtotal: 150 },
  'footwear-days-10': { kind: 'in-store/online', takesOff: { percent: 10 }, minimumSubtotal: 80 },
  'bike-month-20': { kind: 'in-store/online', takesOff: { amount: 20 }, minimumSubtotal: 100 },
  'team-season-10': { kind: 'cart-discount', takesOff: { amount: 10 } },
  'summer-paddle-15': { kind: 'cart-discount', takesOff: { percent: 15 } },
  'autumn-hike-20': { kind: 'in-store/online', takesOff: { percent: 20 } },
  'flash-friday-30': { kind: 'cart-discount', takesOff: { percent: 30 } },
  'rehearsal-1': { kind: 'cart-discount', takesOff: { amount: 1 } },
  'fitting-room-5': { kind: 'in-store-coupon' },
  'range-day': { kind: 'in-store-coupon' },
  'bike-tune': { kind: 'in-store-ticket' },
  'climbing-night': { kind: 'in-store-ticket' },
} satisfies Record<string, Offer>;

/**
 * `satisfies` checks the entries but keeps their literal keys. With a `Record<string, Offer>`
 * annotation this type would be plain `string`.
 */
export type OfferKey = keyof typeof OFFERS;

export const OFFER_KEYS = Object.keys(OFFERS) as OfferKey[];

/**
 * An offer in `OFFERS` wins over one with the same key in `CLUB_OFFERS`. The key is passed on
 * unchanged, so a cart's "camp-week" doesn't match "camp-week_12" here.
 */
export const findOffer = (key: string): Offer | undefined =>
  own<Offer>(OFFERS, key) ?? own(CLUB_OFFERS, key);
