import { sumAmounts } from '@/core/format/money';
import { daysAfter } from '../days';
import { part, type World } from '../world';

type Booking = 'ISSUE' | 'FUND' | 'REDEEM';

export interface GiftCard {
  number: string;
  pin: string;
  balance: number;
  /** The name of its picture. */
  design: string;
  /** Holds what the retailer's credit card has earned. */
  isDigitalRewardsCard: boolean;
  /** The newest first, as the mobile API sends it. */
  activity: object[];
}

const signed = (amount: number) => `${Math.abs(amount).toFixed(2)}${amount < 0 ? '-' : '+'}`;

/** Puts an amount on a card, or takes it off when it is negative. */
export function book(card: GiftCard, type: Booking, amount: number, at: Date): void {
  card.balance = sumAmounts(card.balance, amount);
  const [date, time] = at.toISOString().replace(/[-:]/g, '').slice(0, 15).split('T');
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

/** Every gift card there is, by its number. An order takes from what is on it. */
export const giftCards = part((world: World) => {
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
    book(card, 'ISSUE', amount, daysAfter(world.now(), -40));
    return card;
  };
  const all = [
    issue('6006490000000000017', '1017', 25),
    issue('6006490000000000025', '1025', 50.5, { design: 'EGC_Outdoors' }),
    issue('6006490000000000033', '1033', 0),
    issue('6006490000000000041', '1041', 5000, { design: 'EGC_Holiday' }),
    issue('6006490000000000058', '1058', 30, {
      design: 'card-premier',
      isDigitalRewardsCard: true,
    }),
  ];
  return new Map(all.map((card) => [card.number, card]));
});
