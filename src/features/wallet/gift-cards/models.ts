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

/** A card of the wallet. Rewards of the retailer's credit card come as cards too. */
export const GiftCardModel = record({
  id: '',
  type: '',
  isPrimary: false,
  /** In dollars. A card whose balance isn't told need not be empty. */
  balance: optional(number),
  number: '',
  dateUploaded: momentOrNow,
  imageUrl: '',
  isDigitalRewardsCard: false,
});
export type GiftCardModel = RecordOf<typeof GiftCardModel>;

/** The wallet's cards as they are told after one was added; only a balance that is told counts. */
export const WalletBalanceModel = record({ number: '', balance: optional(number) });
export type WalletBalanceModel = RecordOf<typeof WalletBalanceModel>;

/** As the server sends it: the sign of an amount stands behind it, as in "12.50-". */
const ActivityModel = record({
  store: '',
  /** "REDEEM", "FUND" or "ISSUE". */
  type: '',
  /** "20240131" */
  date: '',
  /** "093000" */
  time: '',
  transactionId: optional(text),
  amount: '',
  balance: '',
});

/** What has happened on a card. */
export const GiftCardHistoryModel = record({
  success: false,
  responseMessage: '',
  details: list(ActivityModel),
});
export type GiftCardHistoryModel = RecordOf<typeof GiftCardHistoryModel>;
