/*
 * Sends the requests for funding accounts, scheduled card payments and AutoPay, and turns the
 * answers into models. All of them go through the one `payments` instance. Reads and verifications
 * name the model for their answer, while most changes only report through `doneOf`. For AutoPay,
 * each kind of change has a verifying call and a submitting call, and this object doesn't enforce
 * their order, so callers must keep it.
 */
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, answerOf, doneOf, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import type { ServiceResult } from '@/core/errors/requestError';
import { fromAnyObject } from '@/core/records/record';
import {
  type AutoPaymentTypes,
  CardAutoPaymentConfigModel,
  CardAutoPaymentConfigNewModel,
  CardFundingAccountModel,
  CardPaymentMadeModel,
  CardPendingPaymentModel,
  type DepositType,
  ManageAutoPayResponseMessageModel,
} from './models';

export interface BankAccountForm {
  routingNumber: string;
  accountNumber: string;
  depositType: DepositType;
}

/**
 * The whole payment is needed to change it too, because `changePayment` sends the same body as
 * `makePayment`.
 */
export interface CardPayment {
  cardId: string;
  fundingAccount?: CardFundingAccountModel;
  /** In dollars. */
  amount: number;
  /** As "YYYY-MM-DD". */
  effectiveDate: string;
}

/**
 * Used for both steps. Passing the same request to `verifyAutoPay` and `submitAutoPay` makes sure
 * that the customer gets what the texts described.
 */
export interface AutoPayRequest {
  cardId: string;
  fundingAccountIdentifier: string;
  paymentType: AutoPaymentTypes | null;
  amount: number;
  acceptedTerms: boolean;
}

const payments = queuedApi();

/**
 * The card isn't in the body because it is part of the path. Without a funding account the
 * identifier is undefined, so callers have to make sure that one is chosen.
 */
export const paymentBody = ({ fundingAccount, amount, effectiveDate }: CardPayment) => ({
  fundingAccountIdentifier: fundingAccount?.fundingAccountIdentifier,
  amount,
  effectiveDate,
});

/**
 * Lists the fields one by one, so that `cardId`, which belongs in the path, isn't sent in the body
 * as well.
 */
const autoPayBody = (request: AutoPayRequest) => ({
  fundingAccountIdentifier: request.fundingAccountIdentifier,
  paymentType: request.paymentType,
  amount: request.amount,
  acceptedTerms: request.acceptedTerms,
});

/**
 * The three verifying calls share this, so their texts arrive in the same model whatever the
 * change is.
 */
const disclosures = (request: Promise<ServiceResult>) =>
  modelOf(request, fromAnyObject(ManageAutoPayResponseMessageModel), AS_SENT);

/**
 * Payments for the retailer's credit card. AutoPay is changed in two steps: the first returns texts
 * that the customer must read, the second makes the change.
 */
export const CardPaymentsApi = {
  getFundingAccounts: (options?: Options) =>
    modelsOf(
      payments.get(API_PATHS.cardFundingAccounts, undefined, options),
      CardFundingAccountModel,
      AS_SENT,
    ),

  /** The bank may accept the account without a body, and list it later. */
  async saveFundingAccount(form: BankAccountForm): Promise<ServiceResult<CardFundingAccountModel>> {
    // Awaits the answer itself instead of using `modelOf`, because a missing body has to count as
    // a success here.
    const request = payments.post(API_PATHS.cardFundingAccounts, form);
    const { data, error, status, asOf } = await answerOf(request);
    // A failure keeps its status and has no data. A success always has a model, even if it was
    // built from undefined, so its fields may hold nothing but defaults.
    return error ? { error, status, asOf } : { data: CardFundingAccountModel(data), asOf };
  },

  deleteFundingAccount: (fundingAccountId: string) =>
    doneOf(payments.delete(API_PATHS.cardDeleteFundingAccount(fundingAccountId))),

  getPendingPayments: (cardId: string, options?: Options) =>
    modelsOf(
      payments.get(API_PATHS.cardPayments(cardId), undefined, options),
      CardPendingPaymentModel,
      AS_SENT,
    ),

  makePayment: (payment: CardPayment) =>
    modelOf(
      payments.post(API_PATHS.cardPayments(payment.cardId), paymentBody(payment)),
      CardPaymentMadeModel,
      AS_SENT,
    ),

  /** Identified only by the card, because a card has at most one scheduled payment. */
  changePayment: (payment: CardPayment) =>
    doneOf(payments.put(API_PATHS.cardPayments(payment.cardId), paymentBody(payment))),

  // Shares its path with `getPendingPayments`, `makePayment` and `changePayment`. Only the HTTP
  // method tells them apart.
  cancelPendingPayment: (cardId: string) => doneOf(payments.delete(API_PATHS.cardPayments(cardId))),

  getAutomaticPaymentConfig: (cardId: string, options?: Options) =>
    modelOf(
      payments.get(API_PATHS.cardPaymentConfig(cardId), undefined, options),
      CardAutoPaymentConfigModel,
      AS_SENT,
    ),

  getAutomaticPaymentConfigNew: (cardId: string) =>
    modelOf(
      payments.get(API_PATHS.cardPaymentConfigNew(cardId)),
      CardAutoPaymentConfigNewModel,
      AS_SENT,
    ),

  verifyAutoPay: (request: AutoPayRequest) =>
    disclosures(payments.post(API_PATHS.autoPayVerify(request.cardId), autoPayBody(request))),

  submitAutoPay: (request: AutoPayRequest) =>
    doneOf(payments.put(API_PATHS.submitAutoPay(request.cardId), autoPayBody(request))),

  // Takes no body, since the card in the path is all that a hold needs. It has its own two paths,
  // unlike a cancellation.
  putAutoPayOnHoldVerify: (cardId: string) =>
    disclosures(payments.post(API_PATHS.verifyHoldAutoPay(cardId))),

  putAutoPayOnHoldSubmit: (cardId: string) =>
    doneOf(payments.post(API_PATHS.submitHoldAutoPay(cardId))),

  // Cancelling sends DELETE to the same two paths that setting up or changing AutoPay uses with
  // POST and PUT.
  cancelAutoPayVerify: (cardId: string) =>
    disclosures(payments.delete(API_PATHS.autoPayVerify(cardId))),

  cancelAutoPaySubmit: (cardId: string) => doneOf(payments.delete(API_PATHS.submitAutoPay(cardId))),
};
