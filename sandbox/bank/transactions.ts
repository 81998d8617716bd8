/*
 * Makes sample transactions by calculating each one from its place in the list. Nothing is random,
 * so the same arguments give the same history.
 */
import { dayAsSent } from '@/core/dates/format';
import { daysAfter } from '../days';

export interface Transaction {
  transactionId: string;
  /** In dollars, never negative. */
  amount: number;
  creditOrDebit: 'CREDIT' | 'DEBIT';
  transactionInitiatedDate: string;
  /** Empty while it is pending. */
  transactionSettledDate: string;
  transactionDescription: string;
  status: 'PENDING' | 'POSTED';
}

const PLACES = [
  'QUORVEL #007 RIDGEPORT',
  'QUORVEL.EXAMPLE ONLINE',
  'MILLBROOK COFFEE HOUSE',
  'TARN VALLEY GROCERS',
  'HARBOR LIGHT CINEMA',
  'OAKHOLLOW FUEL 12',
  'ALDER & PINE HARDWARE',
  'LARKSPUR LAKE CAMPGROUND',
  'NIGHTFERRY BOOKS',
];

/** The day that the app shows for a transaction. */
export const dayOf = ({ transactionSettledDate, transactionInitiatedDate }: Transaction) =>
  transactionSettledDate || dayAsSent(new Date(transactionInitiatedDate));

/** Makes `count` transactions, newest first, spread over the last `days` days. */
export function history(cardId: string, count: number, days: number, now: Date): Transaction[] {
  return Array.from({ length: count }, (_, place) => {
    // The first one happens at `now`. With 60 over 400 days, the one at place 3 is 20 days old.
    const at = daysAfter(now, -(place * days) / count);
    // Used only if it is before `now`, so that nothing settles in the future.
    const settled = daysAfter(at, 1);
    // Places 17, 58, 99 and so on are payments to the card.
    const isCredit = place % 41 === 17;
    const isPending = place < 2;
    // Ids count down, so the oldest ends in 1. Amounts range from 1.25 to 181.24; place 3 gives
    // 5757 / 100 + 1.25 = 58.82.
    return {
      transactionId: `${cardId}-${count - place}`,
      amount: ((place * 7919) % 18_000) / 100 + 1.25,
      creditOrDebit: isCredit ? 'CREDIT' : 'DEBIT',
      transactionInitiatedDate: at.toISOString(),
      transactionSettledDate: isPending ? '' : dayAsSent(settled < now ? settled : now),
      transactionDescription: isCredit
        ? 'PAYMENT - THANK YOU'
        : (PLACES[(place * 5) % PLACES.length] ?? ''),
      status: isPending ? 'PENDING' : 'POSTED',
    };
  });
}
