import type { Offer } from './offer';

const SPORTS = [
  'Running',
  'Hiking',
  'Cycling',
  'Climbing',
  'Paddling',
  'Camping',
  'Skiing',
  'Tennis',
  'Golf',
  'Soccer',
  'Yoga',
  'Fishing',
  'Swimming',
];

/** Each club has an offer for each season. `first` and `last` are days from now. */
const SEASONS = {
  spring: { status: 'Expired', first: -90, last: -30 },
  summer: { status: 'Redeemed', first: -40, last: 5 },
  autumn: { status: 'Active', first: -20, last: 20 },
  winter: { status: 'Available', first: -3, last: 40 },
  'next-spring': { status: 'Available', first: 30, last: 90 },
} as const;

const KINDS = ['cart-discount', 'in-store/online', 'in-store-coupon', 'in-store-ticket'] as const;

interface ClubOffer extends Offer {
  title: string;
  status: 'Available' | 'Active' | 'Redeemed' | 'Expired';
  first: number;
  last: number;
}

/** The offers of these clubs can't be added to a cart, to test how the app handles that. */
const ON_CART: Record<string, Offer['onCart']> = { Paddling: 'refused', Golf: 'forgotten' };

/** More than a dozen offers with each status. */
export const CLUB_OFFERS: Record<string, ClubOffer> = Object.fromEntries(
  SPORTS.flatMap((sport, at) =>
    Object.entries(SEASONS).map(([season, time]) => {
      const kind = KINDS[at % KINDS.length] ?? 'cart-discount';
      const amount = 5 + at;
      const offer: ClubOffer = {
        kind,
        takesOff: kind.startsWith('in-store-') ? undefined : { amount },
        onCart: ON_CART[sport],
        title: `$${amount} off for the ${sport} Club`,
        ...time,
      };
      return [`${sport.toLowerCase()}-club-${season}`, offer];
    }),
  ),
);
