/*
 * Defines the store operations that read, make, change and cancel a card's scheduled payments, and
 * that load, save and delete bank accounts. Each one passes a function that does the work to
 * handleResult, with callbacks for failure and success, and the success callback is what notifies
 * the caller's onSuccess. Operations with the same resource name belong together: reading,
 * changing and canceling share one name per card, while making a payment has its own. The three
 * that alter payments send through scheduledPayments.rememberBefore and supply a reload that reads
 * the same card again.
 */
import type { HttpErrorResponseModel } from '@/core/errors/requestError';
import { addToast, dismissToast } from '@/core/messages/toasts';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import { inBackground } from '@/core/store/refresh';
import type { RootState } from '@/core/store/state';
import { Colors } from '@/ui/theme/colors';
import { type BankAccountForm, type CardPayment, CardPaymentsApi } from './api';
import type { CheckedRequest } from './asSeen';
import { deleteAccount, saveAccount, sendCancellation, sendChangedPayment } from './changes';
import {
  walletAddFundingAccountErrorEvent,
  walletCancelPaymentErrorEvent,
  walletCancelPaymentEvent,
  walletChangeAPaymentCompleteEvent,
  walletChangeAPaymentErrorEvent,
  walletDeleteFundingAccountErrorEvent,
  walletDeleteFundingAccountEvent,
  walletGetFundingAccountsErrorEvent,
  walletGetPendingPaymentErrorEvent,
  walletMakeAPaymentCompleteEvent,
  walletMakeAPaymentErrorEvent,
} from './events';
import { handleResult } from './handleResult';
import { checkedForLateChanges } from './lateChanges';
import { scheduledPayments } from './lateReads';
import { payOnce } from './paying/payOnce';
import { notePayment } from './unseenOutcomes';

/**
 * Changes to the scheduled payment belong to the same resource as its reads, so that it doesn't
 * count as known while a change is in doubt.
 */
const scheduledPaymentsOf = (cardId: string) => `scheduled payments of ${cardId}`;

// Reading payments and accounts
export const getFundingAccounts = operation(
  'getFundingAccounts',
  // biome-ignore lint/suspicious/noConfusingVoidType: the argument is optional
  (request: Partial<Request<undefined>> | void, tools) =>
    handleResult(() => CardPaymentsApi.getFundingAccounts(), request ?? {}, tools, {
      failed: walletGetFundingAccountsErrorEvent,
      // The request is absent when another operation only wants the list reloaded, as
      // reloadAccounts does, so its callback is optional twice over.
      done: () => notify(request?.onSuccess),
    }),
  { resource: 'fundingAccounts' },
);

/**
 * The payload is the card id. The read goes through scheduledPayments, the same object on which
 * the changes below call rememberBefore, so reading from the API directly would bypass it. For
 * card-3307 the resource is "scheduled payments of card-3307", which keeps two cards apart.
 */
export const getPendingPayments = operation(
  'getPendingPayments',
  (request: Request<string>, tools) =>
    handleResult(() => scheduledPayments.read(request.payload, tools), request, tools, {
      failed: walletGetPendingPaymentErrorEvent,
      done: () => notify(request.onSuccess),
    }),
  { resource: ({ payload }) => scheduledPaymentsOf(payload) },
);

// Payments
/** Call this if a payment or AutoPay fails. The bank account may have been deleted on another phone. */
export const reloadAccounts = ({ dispatch }: OperationTools) =>
  dispatch(inBackground(getFundingAccounts()));

export const makePayment = operation(
  'makePayment',
  (request: CheckedRequest<CardPayment>, tools) => {
    // The send function is wrapped by rememberBefore and the request by checkedForLateChanges
    // before handleResult gets either of them. A change to the payment path has to keep both.
    const { payload } = request;
    const send = () => payOnce(payload, tools);
    return handleResult(
      scheduledPayments.rememberBefore(payload.cardId, tools, send),
      checkedForLateChanges(request),
      tools,
      {
        reload: () => tools.dispatch(getPendingPayments({ payload: payload.cardId })),
        // The accounts are loaded again without returning the promise, so handling the error
        // doesn't wait for them.
        failed(error) {
          walletMakeAPaymentErrorEvent(error);
          reloadAccounts(tools);
        },
        done() {
          walletMakeAPaymentCompleteEvent();
          notify(request.onSuccess);
        },
        note: () => notePayment(payload),
      },
    );
  },
  // Not the resource of the scheduled payments: the shopper can check them while this is in doubt.
  {
    // The name uses only the card id, so the status can be found without knowing the amount or
    // date of the payment. selectPaymentIsInDoubt depends on this: with another payload field in
    // the name, it would look up a different resource.
    resource: ({ payload }) => `payment for ${payload.cardId}`,
    once: true,
  },
);

/** Whether the last payment of the card may still be made. */
export const selectPaymentIsInDoubt = (state: RootState, cardId: string) =>
  selectReadStatus(state, makePayment, { payload: { cardId, amount: 0, effectiveDate: '' } })
    .isInDoubt;

/** The id of the toast about a changed payment. The next change of the payment removes it. */
const UPDATED = 'payment updated';

/**
 * Takes the same path as makePayment but sends with sendChangedPayment. It also shares its
 * resource with getPendingPayments, so a change and a read of one card concern the same status.
 */
export const changePayment = operation(
  'changePayment',
  (request: CheckedRequest<CardPayment>, tools) => {
    const { payload } = request;
    const send = () => sendChangedPayment(payload, tools);
    return handleResult(
      scheduledPayments.rememberBefore(payload.cardId, tools, send),
      checkedForLateChanges(request),
      tools,
      {
        reload: () => tools.dispatch(getPendingPayments({ payload: payload.cardId })),
        failed(error) {
          walletChangeAPaymentErrorEvent(error);
          reloadAccounts(tools);
        },
        done() {
          walletChangeAPaymentCompleteEvent();
          // Both toasts have the same id, so the one from an earlier change goes first. Two
          // changes in a row then don't depend on how addToast treats a repeated id.
          tools.dispatch(dismissToast(UPDATED));
          tools.dispatch(
            addToast({
              id: UPDATED,
              message: 'Payment Updated',
              icon: 'success',
              backgroundColor: Colors.BRAND_PRIMARY,
            }),
          );
          notify(request.onSuccess);
        },
        note: () => notePayment(payload),
      },
    );
  },
  {
    resource: ({ payload }) => scheduledPaymentsOf(payload.cardId),
    once: true,
  },
);

/**
 * The payload is only the card id, so a caller can't choose one payment among several. The request
 * goes to handleResult as it is, without checkedForLateChanges.
 */
export const cancelPendingPayment = operation(
  'cancelPendingPayment',
  (request: CheckedRequest<string>, tools) => {
    const { payload: cardId } = request;
    const send = () => sendCancellation(cardId, tools);
    return handleResult(scheduledPayments.rememberBefore(cardId, tools, send), request, tools, {
      reload: () => tools.dispatch(getPendingPayments({ payload: cardId })),
      failed: walletCancelPaymentErrorEvent,
      done() {
        walletCancelPaymentEvent();
        // A toast that still says the payment was updated would contradict the cancellation.
        tools.dispatch(dismissToast(UPDATED));
        notify(request.onSuccess);
      },
      note: () => notePayment({ cardId }),
    });
  },
  {
    resource: ({ payload }) => scheduledPaymentsOf(payload),
    once: true,
  },
);

// Bank accounts
export const saveFundingAccount = operation(
  'saveFundingAccount',
  (request: Request<BankAccountForm>, tools) =>
    handleResult(() => saveAccount(request.payload, tools), request, tools, {
      failed: walletAddFundingAccountErrorEvent,
      done() {
        // This load isn't awaited, so onSuccess can run before the new account is in the list.
        tools.dispatch(getFundingAccounts());
        notify(request.onSuccess);
      },
    }),
  { resource: 'fundingAccountSaved', once: true },
);

export const deleteFundingAccount = operation(
  'deleteFundingAccount',
  (request: Request<string, [], [HttpErrorResponseModel]>, tools) =>
    handleResult(() => deleteAccount(request.payload, tools), request, tools, {
      failed: walletDeleteFundingAccountErrorEvent,
      async done() {
        walletDeleteFundingAccountEvent();
        // Unlike after saving, the load is awaited, so onSuccess runs only after the list has been
        // requested again and that request has finished.
        await tools.dispatch(getFundingAccounts());
        notify(request.onSuccess);
      },
    }),
  { resource: 'fundingAccounts', isPart: true },
);
