import {
  type Field,
  list,
  number,
  optional,
  type RecordOf,
  record,
  text,
} from '@/core/records/record';

const momentOrNow: Field<string> = {
  read: (moment) => text.read(moment) || new Date().toISOString(),
};

/**
 * A gift card in the wallet. Rewards from the retailer's credit card are also stored as gift cards.
 */
export const GiftCardModel = record({
  id: '',
  type: '',
  isPrimary: false,
  /** In dollars. Undefined if the balance isn't known. */
  balance: optional(number),
  number: '',
  dateUploaded: momentOrNow,
  imageUrl: '',
  isDigitalRewardsCard: false,
});
export type GiftCardModel = RecordOf<typeof GiftCardModel>;

/** A card's balance, as returned after a change to the wallet. */
export const WalletBalanceModel = record({ number: '', balance: optional(number) });
export type WalletBalanceModel = RecordOf<typeof WalletBalanceModel>;

/** A transaction as the server sends it. The sign comes after the amount, as in "12.50-". */
const ActivityModel = record({
  store: '',
  /** "REDEEM", "FUND" or "ISSUE". */
  type: '',
  /** Such as "20240131". */
  date: '',
  /** Such as "093000". */
  time: '',
  transactionId: optional(text),
  amount: '',
  balance: '',
});

/** The transactions of a card. */
export const GiftCardHistoryModel = record({
  success: false,
  responseMessage: '',
  details: list(ActivityModel),
});
export type GiftCardHistoryModel = RecordOf<typeof GiftCardHistoryModel>;
