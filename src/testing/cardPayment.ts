import { CardFundingAccountModel } from '@/features/card-bill/models';

const BANK_ACCOUNT = 'fa-1';

/** A payment for the first card of `CUSTOMERS.cardHolder`, as the app sends it. */
export const PAYMENT = {
  cardId: 'card-3307',
  amount: 35,
  effectiveDate: '2099-01-15',
  fundingAccount: CardFundingAccountModel({ fundingAccountIdentifier: BANK_ACCOUNT }),
};

/** The same payment, as the sandbox's bank stores it. */
export const SCHEDULED_PAYMENT = {
  amount: PAYMENT.amount,
  effectiveDate: PAYMENT.effectiveDate,
  fundingAccountIdentifier: BANK_ACCOUNT,
};
