import { FormatUtility } from '@/core/format/money';
import type { CardPaymentTypesEnum } from '../amounts';
import type { AutoPayRequest, CardPayment } from '../api';
import { formatPaymentType } from '../auto-pay/paymentType';
import { AutoPaymentTypes, type CardFundingAccountModel } from '../models';

/** The customer's choices so far. */
export interface PaymentFlowFormState {
  /** In dollars. */
  amount?: number;
  /** How the amount of a single payment was chosen. */
  offer?: CardPaymentTypesEnum;
  /** What AutoPay pays. */
  paymentType?: AutoPaymentTypes;
  /** As "YYYY-MM-DD". Not used for AutoPay. */
  effectiveDate?: string;
  fundingAccount?: CardFundingAccountModel;
  acceptedTerms?: boolean;
}

const isPayable = (amount = 0) => Number.isFinite(amount) && amount > 0;

/** Returns the payment, or undefined if something is missing. */
export function paymentOf(cardId: string, form: PaymentFlowFormState): CardPayment | undefined {
  const { amount, effectiveDate, fundingAccount } = form;
  if (!amount || !isPayable(amount) || !effectiveDate || !fundingAccount) return undefined;
  return { cardId, amount, effectiveDate, fundingAccount };
}

/**
 * Returns the AutoPay settings, or undefined if something is missing. The bank calculates the
 * amount, unless it is a fixed one.
 */
export function autoPayOf(cardId: string, form: PaymentFlowFormState): AutoPayRequest | undefined {
  const { amount, paymentType, fundingAccount, acceptedTerms = false } = form;
  const isSet = paymentType === AutoPaymentTypes.SET_AMOUNT;
  if (!paymentType || !fundingAccount?.fundingAccountIdentifier) return undefined;
  if (isSet && !isPayable(amount)) return undefined;
  return {
    cardId,
    fundingAccountIdentifier: fundingAccount.fundingAccountIdentifier,
    paymentType,
    amount: isSet && amount ? amount : 0,
    acceptedTerms,
  };
}

export const amountText = ({ amount, paymentType }: PaymentFlowFormState): string =>
  (amount ?? 0) > 0 ? FormatUtility.toCurrency(amount) : formatPaymentType(paymentType);
