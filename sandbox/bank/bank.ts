/*
 * Keeps the sample card holders of each world and finds the one that a request may see. A request
 * leads to its customer's account, from there to the holder whose `linkedTo` is that customer's
 * id, and then to a card by the id in the path. Holders whose link is absent or names someone else
 * are skipped, so their cards are answered as not found. Statement and due days aren't stored but
 * calculated from the time passed in.
 */
import { dayAsSent } from '@/core/dates/format';
import { accountOf } from '../accounts';
import { daysAfter } from '../days';
import { type RequestContext, refuse } from '../http/routes';
import { perWorld } from '../world';
import { history, type Transaction } from './transactions';

interface AuthorizedUser {
  firstName: string;
  lastName: string;
  dateOfBirth: string;
}

export interface FundingAccount {
  fundingAccountIdentifier: string;
  accountDescription: string;
  depositType: string;
}

interface ScheduledPayment {
  amount: number;
  effectiveDate: string;
  fundingAccountIdentifier: string;
}

export interface AutoPay {
  status: 'NOT_ENROLLED' | 'PENDING_ENROLLMENT' | 'ENROLLED' | 'ON_HOLD';
  paymentType: string;
  amount: number | null;
  fundingAccountIdentifier: string;
}

export interface BankCard {
  id: string;
  lastFour: string;
  balance: number;
  limit: number;
  balanceLastStatement: number;
  minimumDue: number;
  points: number;
  pendingPoints: number;
  yearToDateSpend: number;
  isLocked: boolean;
  users: AuthorizedUser[];
  transactions: Transaction[];
  /** The scheduled payment. A card has at most one. */
  payment?: ScheduledPayment;
  autoPay: AutoPay;
}

/** A card holder, with the details that prove their identity. */
export interface Holder {
  firstName: string;
  lastName: string;
  dateOfBirth: string;
  lastFourOfSSN: string;
  /** The id of the shop's customer whose account the cards are linked to. */
  linkedTo?: string;
  cards: BankCard[];
  fundingAccounts: FundingAccount[];
}

/**
 * Cards without their own `autoPay` share this object. To enroll one, give it a new object, since
 * a change in place would show on the others too.
 */
export const NO_AUTO_PAY: AutoPay = {
  status: 'NOT_ENROLLED',
  paymentType: 'SET_AMOUNT',
  amount: null,
  fundingAccountIdentifier: '',
};

const CHECKING: FundingAccount = {
  fundingAccountIdentifier: 'fa-1',
  accountDescription: 'Ridgeport Savings Bank ••6630',
  depositType: 'CHECKING',
};

export const bank = perWorld((world): Holder[] => {
  const now = world.now();
  // `details` comes last, so it replaces defaults. A card without its own history gets 60
  // transactions over 400 days.
  const card = (lastFour: string, details: Partial<BankCard> = {}): BankCard => ({
    id: `card-${lastFour}`,
    lastFour,
    balance: 412.36,
    limit: 6000,
    balanceLastStatement: 268.1,
    minimumDue: 35,
    points: 1840,
    pendingPoints: 260,
    yearToDateSpend: 3127.4,
    isLocked: false,
    users: [],
    transactions: history(`card-${lastFour}`, 60, 400, now),
    autoPay: NO_AUTO_PAY,
    ...details,
  });
  // `holderOf` can't find the holder without `linkedTo` until a customer's id is set there.
  return [
    {
      firstName: 'Casey',
      lastName: 'Cardwell',
      dateOfBirth: '1986-09-21',
      lastFourOfSSN: '4821',
      linkedTo: 'casey.cardwell',
      fundingAccounts: [CHECKING],
      cards: [
        card('3307', {
          transactions: history('card-3307', 2000, 730, now),
          users: [{ firstName: 'Robin', lastName: 'Cardwell', dateOfBirth: '1988-02-11' }],
        }),
        card('8852', {
          balance: 96.2,
          balanceLastStatement: 96.2,
          minimumDue: 25,
          points: 5260,
          users: [{ firstName: 'Alex', lastName: 'Amberly', dateOfBirth: '1975-07-04' }],
          autoPay: {
            status: 'ENROLLED',
            paymentType: 'MINIMUM',
            amount: null,
            fundingAccountIdentifier: 'fa-1',
          },
        }),
      ],
    },
    {
      firstName: 'Harper',
      lastName: 'Hollis',
      dateOfBirth: '1990-03-14',
      lastFourOfSSN: '1357',
      fundingAccounts: [],
      cards: [card('6120')],
    },
    {
      firstName: 'Gwen',
      lastName: 'Gifford',
      dateOfBirth: '1979-11-08',
      lastFourOfSSN: '9064',
      linkedTo: 'gwen.gifford',
      fundingAccounts: [],
      cards: [card('5518')],
    },
    {
      firstName: 'Nora',
      lastName: 'Newell',
      dateOfBirth: '1992-06-02',
      lastFourOfSSN: '2468',
      // Another account, so that linking the card to hers is a conflict.
      linkedTo: 'nora.before',
      fundingAccounts: [],
      cards: [card('4405')],
    },
  ];
});

/**
 * Undefined if no holder is linked to the customer. Guests don't get that far, because `accountOf`
 * refuses them with a 403.
 */
export const holderOf = (c: RequestContext): Holder | undefined => {
  const { customerId } = accountOf(c).record;
  return bank(c.var.world).find(({ linkedTo }) => linkedTo === customerId);
};

/** The card in the path. Refuses cards of other customers. */
export const cardIn = (c: RequestContext): BankCard =>
  holderOf(c)?.cards.find(({ id }) => id === c.req.param('cardId')) ??
  refuse(404, 'This card was not found.');

/** The dates of a card's statements, newest first. There is one on the fifth of each month. */
export function statementDays(now: Date): string[] {
  // Before the fifth, this month's statement doesn't exist yet, so the list starts a month
  // earlier. On 3 January 2027 the month becomes -1, which `Date.UTC` turns into December 2026.
  const last = now.getUTCDate() < 5 ? 1 : 0;
  return Array.from({ length: 24 }, (_, month) =>
    new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - month - last, 5))
      .toISOString()
      .slice(0, 10),
  );
}

/**
 * Without a zone, the statement's day is read as midnight in local time. On 10 March 2027 the
 * newest statement is that of 5 March, so the bill is due on 30 March. This holds until the next
 * statement: on 2 April, the due day has already passed.
 */
export const dueDay = (now: Date): string =>
  dayAsSent(daysAfter(new Date(`${statementDays(now)[0]}T00:00`), 25));
