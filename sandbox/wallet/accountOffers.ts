/*
 * Keeps the offers that each customer holds, separately for each world and in memory only. A
 * customer's map is filled on first access from fixed initial states, with dates counted from the
 * world's current time. Giving and redeeming change that same map, so later reads see the result.
 */
import { formatSlashDate } from '@/core/dates/format';
import { own } from '@/core/records/own';
import { daysAfter } from '../days';
import { perWorld, type World } from '../world';
import { CLUB_OFFERS } from './clubOffers';
import { findOffer, OFFER_KEYS, type OfferKey } from './offers';

type Status = 'Available' | 'Active' | 'Redeemed' | 'Expired';

interface InitialState {
  status?: Status;
  /** Days from now. */
  first?: number;
  last?: number;
  maxUsages?: number;
  usages?: number;
}

const INITIAL_STATES: Partial<Record<OfferKey, InitialState>> = {
  'footwear-days-10': { status: 'Active' },
  'climbing-night': { status: 'Active', maxUsages: 2, usages: 1 },
  'team-season-10': { status: 'Redeemed', usages: 1 },
  'summer-paddle-15': { status: 'Expired', first: -60, last: -3 },
  'autumn-hike-20': { first: 10, last: 40 },
};

function newOffer(world: World, key: string) {
  // States listed above win over those of the club offers. An offer in neither starts as
  // available, from 7 days ago until 30 days from now, for one use.
  const initial =
    own<InitialState>(INITIAL_STATES, key) ?? own<InitialState>(CLUB_OFFERS, key) ?? {};
  const { status = 'Available', first = -7, last = 30, maxUsages = 1, usages = 0 } = initial;
  const day = (days: number) => formatSlashDate(daysAfter(world.now(), days));
  const isTicket = findOffer(key)?.kind === 'in-store-ticket';
  return {
    id: `offer-${key}`,
    key,
    status: status as Status,
    offerDate: { type: 'Fixed', startDate: day(first), endDate: day(last), rollingDays: null },
    maxUsages,
    usages,
    barcodeId: isTicket ? `Q${key.toUpperCase()}` : `99001122${10 + ALL_KEYS.indexOf(key)}`,
  };
}

/**
 * The position in this list becomes part of a barcode: the first key, unless it is a ticket, gets
 * 9900112210. Reordering the keys therefore changes barcodes.
 */
const ALL_KEYS: string[] = [...OFFER_KEYS, ...Object.keys(CLUB_OFFERS)];

type AccountOffer = ReturnType<typeof newOffer>;

const allOffers = perWorld(() => new Map<string, Map<string, AccountOffer>>());

/** A customer's offers by key. The member of all clubs starts with more than the others. */
export function accountOffersOf(world: World, customerId: string): Map<string, AccountOffer> {
  const keys = customerId === 'parker.poole' ? ALL_KEYS : OFFER_KEYS;
  // Returns the stored map itself, not a copy, so callers' changes last. The starting keys matter
  // only on a customer's first access.
  const held =
    allOffers(world).get(customerId) ?? new Map(keys.map((key) => [key, newOffer(world, key)]));
  allOffers(world).set(customerId, held);
  return held;
}

/** Gives a customer an offer, or renews it. */
export function giveOffer(world: World, customerId: string, key: string): void {
  // Replaces the held offer, so its usages and status go back to the initial state.
  accountOffersOf(world, customerId).set(key, newOffer(world, key));
}

/** Counts the use of an offer for an order. */
export function redeemOffer(world: World, customerId: string, key: string): void {
  const offer = accountOffersOf(world, customerId).get(key);
  if (!offer) return;
  offer.usages += 1;
  // An offer for two uses that has one behind it, like climbing-night, reaches 2 here and becomes
  // redeemed.
  if (offer.usages >= offer.maxUsages) offer.status = 'Redeemed';
}

/** Why a customer can't use an offer for an order, or undefined if they can. */
export function offerRefusal(world: World, customerId: string, key: string): string | undefined {
  const offer = accountOffersOf(world, customerId).get(key);
  if (!offer || !findOffer(key)) return 'This offer was not found.';
  if (offer.status === 'Redeemed') return 'This offer has already been redeemed.';
  return offer.status === 'Expired' ? 'This offer has expired.' : undefined;
}
