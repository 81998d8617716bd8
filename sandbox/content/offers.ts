/*
 * Turns the key of an offer into the document that the app shows for it. The texts come from the
 * table here or, for club offers, are built around the club's title; the type and the button
 * labels depend on the wallet's record of the same offer. An unknown key gives undefined, which
 * lets the document lookup go on to the stores. The wallet and this table must use the same keys,
 * and the type of the table makes the compiler ask for texts when an offer is added.
 */
import { formatSlashDate } from '@/core/dates/format';
import { own } from '@/core/records/own';
import { daysAfter } from '../days';
import { CLUB_OFFERS } from '../wallet/clubOffers';
import { findOffer, type OfferKey } from '../wallet/offers';
import type { World } from '../world';
import { cta, image, item } from './document';

/**
 * All four are strings, so the compiler can't notice two that are swapped. The last one is the
 * name of a picture in the media store, not a text to show.
 */
type Texts = [title: string, subtitle: string, bodyCopy: string, picture: string];

/** The missing offer has no content, to test how the app handles that. */
const TEXTS: Record<Exclude<OfferKey, 'TOLV-25'>, Texts> = {
  'welcome-10': [
    '$10 off your next trip',
    'When you spend $50 or more',
    'A small thank-you for being a member. It works for everything you can carry, ride or paddle.',
    'lake-camp',
  ],
  'camp-week_12': [
    '12% off Camp Week',
    'Tents, stoves and all that goes with them',
    'Seven days to get your camp together before the weather does.',
    'night-camp',
  ],
  'free-shipping': [
    'Shipping is on us',
    'When you spend $25 or more',
    'Standard shipping to your door, wherever the trail begins.',
    'long-way-home',
  ],
  'birthday-5': [
    '$5 for your birthday',
    'No minimum',
    'Happy birthday! Pick something small, or make something big a little smaller.',
    'gift-table',
  ],
  'big-haul-50': [
    '$50 off the big haul',
    'When you spend $400 or more',
    'For the day when the whole family needs new gear at once.',
    'fresh-tracks',
  ],
  'footwear-days-10': [
    '10% off Footwear Days',
    'When you spend $80 or more',
    'In every store and here. Show the barcode at the register, or add the offer to your cart.',
    'morning-run',
  ],
  'bike-month-20': [
    '$20 off Bike Month',
    'When you spend $100 or more',
    'Helmets, locks and lights count, and so do bikes.',
    'trail-ride',
  ],
  'team-season-10': [
    '$10 off the new season',
    'For coaches and players',
    'Balls, gloves and everything else that got lost last year.',
    'opening-day',
  ],
  'summer-paddle-15': [
    '15% off Summer on the Water',
    'Kayaks, boards and paddles',
    'One last look at the lake before it gets cold.',
    'quiet-water',
  ],
  'autumn-hike-20': [
    '20% off Hiking Days',
    'Boots, packs and poles',
    'The best views come after the summer. Get ready for them.',
    'still-morning',
  ],
  'flash-friday-30': [
    '30% off Flash Friday',
    'One day only',
    'Blink and it is over.',
    'city-miles',
  ],
  'rehearsal-1': ['Rehearsal', 'Not for shoppers', 'For the cashier training.', 'quiet-corner'],
  'fitting-room-5': [
    '$5 off what fits',
    'Clothing in our stores',
    'Try it on, then show this coupon at the register.',
    'quiet-corner',
  ],
  'range-day': [
    '$15 off Range Day',
    'Targets and ear protection in our stores',
    'Stop by the counter before you head out.',
    'under-the-stars',
  ],
  'bike-tune': [
    'A free bike tune-up',
    'At every store with a workshop',
    'Brakes, gears and tires in half an hour. Bring the bike and this ticket.',
    'trail-ride',
  ],
  'climbing-night': [
    'Climbing night for two',
    'Every Thursday from 6 pm',
    'We lend you shoes and a harness. Bring a friend.',
    'home-gym',
  ],
};

/**
 * Only the title belongs to the club; the subtitle, the body and the picture are the same for all
 * of them. A key without a club offer, or with an empty title, gives undefined.
 */
function clubTexts(key: string): Texts | undefined {
  const title = own(CLUB_OFFERS, key)?.title;
  return title
    ? [title, 'For members', 'See you at the next meeting. Bring a friend.', 'still-morning']
    : undefined;
}

/** The content for an offer. The app hides one of them always, and another one until tomorrow. */
export function offerDocument({ now }: World, key: string): object | undefined {
  // The table wins if a key is in both places. The offer that the type leaves out of the table has
  // no entry here, so it ends at the next line unless a club offer has its key.
  const texts = own<Texts>(TEXTS, key) ?? clubTexts(key);
  if (!texts) return undefined;
  const [title, subtitle, bodyCopy, picture] = texts;
  // An offer that takes nothing off the cart is for use in a store, and so is one that the wallet
  // lookup doesn't find. It decides the labels below: 'Activate' and then 'Show Barcode', or
  // 'Activate and Add to Cart' and then 'Added to Cart'.
  const isInStore = !findOffer(key)?.takesOff;
  // `hideUntil` is worked out from the world's clock on each request, so the date stays one day
  // ahead and the offer remains hidden even if the app asks again tomorrow. Other offers send an
  // empty string there. `offerType` is undefined for an offer the wallet lookup doesn't find, and
  // JSON then omits the field.
  return {
    ...item('offer', key, { title, subtitle, bodyCopy }),
    offerType: findOffer(key)?.kind,
    numberOfUses: 1,
    disclaimerCopy: 'One offer for each member. It can’t be exchanged for cash.',
    image: image(picture),
    autoApplied: false,
    barcodeType: 'CODE128',
    ctaLabel: isInStore ? 'Activate' : 'Activate and Add to Cart',
    activatedLabel: isInStore ? 'Show Barcode' : 'Added to Cart',
    bodyCtas: [cta('Shop now', { category: 'all' })],
    hideInApp: key === 'rehearsal-1',
    hideUntil: key === 'flash-friday-30' ? formatSlashDate(daysAfter(now(), 1)) : '',
  };
}
