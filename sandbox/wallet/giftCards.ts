import { sumAmounts } from '@/core/format/money';
import { daysAfter } from '../days';
import { perWorld, type World } from '../world';

type Booking = 'ISSUE' | 'FUND' | 'REDEEM';

export interface GiftCard {
  number: string;
  pin: string;
  balance: number;
  /** The name of its picture. */
  design: string;
  /** Whether it contains rewards from the retailer's credit card. */
  isDigitalRewardsCard: boolean;
  /** Newest first, in the mobile API's format. */
  activity: object[];
}

const signed = (amount: number) => `${Math.abs(amount).toFixed(2)}${amount < 0 ? '-' : '+'}`;

/** The store's local date and time, like ["20240131", "093000"]. */
const atStore = (at: Date, timeZone: string) =>
  at.toLocaleString('sv-SE', { timeZone }).replace(/[-:]/g, '').split(' ');

/** Adds an amount to a card's balance, or subtracts it if it is negative. */
export function book(
  card: GiftCard,
  type: Booking,
  amount: number,
  at: Date,
  timeZone = 'America/Chicago',
): void {
  card.balance = sumAmounts(card.balance, amount);
  const [date, time] = atStore(at, timeZone);
  card.activity.unshift({
    store: type === 'REDEEM' ? '7' : '98',
    type,
    date,
    time,
    transactionId: type === 'REDEEM' ? String(at.getTime()).slice(-8) : null,
    amount: signed(amount),
    balance: signed(card.balance),
  });
}

const REWARDS = { design: 'card-standard', isDigitalRewardsCard: true };

/** The numbers of 16 gift cards for a customer who has many. */
export const MANY = Array.from({ length: 16 }, (_, at) => `60064900000000002${10 + at}`);

/** All gift cards by number. Orders reduce their balance. */
export const giftCards = perWorld((world: World) => {
  const now = world.now();
  const issue = (number: string, pin: string, amount: number, details: Partial<GiftCard> = {}) => {
    const card: GiftCard = {
      number,
      pin,
      balance: 0,
      design: 'EGC_GenericCard',
      isDigitalRewardsCard: false,
      activity: [],
      ...details,
    };
    book(card, 'ISSUE', amount, daysAfter(now, -40));
    return card;
  };
  const spent = issue('6006490000000000066', '1066', 15, { design: 'EGC_Birthday' });
  book(spent, 'REDEEM', -15, daysAfter(now, -3));
  const usedToday = issue('6006490000000000074', '1074', 80, { design: 'EGC_Outdoors' });
  book(usedToday, 'FUND', 40, daysAfter(now, -1));
  book(usedToday, 'REDEEM', -12.5, now, 'Pacific/Honolulu');
  const all = [
    issue('6006490000000000017', '1017', 25),
    issue('6006490000000000025', '1025', 50.5, { design: 'EGC_Outdoors' }),
    issue('6006490000000000033', '1033', 0),
    issue('6006490000000000041', '1041', 5000, { design: 'EGC_Holiday' }),
    issue('6006490000000000058', '1058', 30, {
      design: 'card-premier',
      isDigitalRewardsCard: true,
    }),
    spent,
    usedToday,
    issue('6006490000000000082', '1082', 20, REWARDS),
    issue('6006490000000000090', '1090', 40, REWARDS),
    ...MANY.map((number, at) => issue(number, '1000', 5 * (at + 1))),
  ];
  return new Map(all.map((card) => [card.number, card]));
});
