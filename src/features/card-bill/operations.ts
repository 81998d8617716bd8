import { addToast } from '@/core/messages/toasts';
import { notify, operation, type Request } from '@/core/store/operation';
import { Colors } from '@/ui/theme/colors';
import { type BankAccountForm, type CardPayment, CardPaymentsApi } from './api';
import type { CheckedRequest } from './asSeen';
import { saveFundingAccountOnce } from './bank-accounts/saveOnce';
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
import { oneAtATime } from './oneAtATime';
import {
  cancelPaymentOnce,
  changePaymentOnce,
  deleteFundingAccountOnce,
  makePaymentOnce,
} from './outcomes';

// Reading payments and accounts
export const getFundingAccounts = operation(
  'getFundingAccounts',
  // biome-ignore lint/suspicious/noConfusingVoidType: the argument is optional
  (request: Partial<Request<undefined>> | void, tools) =>
    handleResult(() => CardPaymentsApi.getFundingAccounts(), request ?? {}, tools, {
      failed: walletGetFundingAccountsErrorEvent,
      done: () => notify(request?.onSuccess),
    }),
  { resource: 'fundingAccounts' },
);

export const getPendingPayments = operation(
  'getPendingPayments',
  (request: Request<string>, tools) =>
    handleResult(() => CardPaymentsApi.getPendingPayments(request.payload), request, tools, {
      failed: walletGetPendingPaymentErrorEvent,
      done: () => notify(request.onSuccess),
    }),
);

// Payments
export const makePayment = operation(
  'makePayment',
  (request: CheckedRequest<CardPayment>, tools) =>
    handleResult(() => makePaymentOnce(request.payload), request, tools, {
      failed(error) {
        walletMakeAPaymentErrorEvent(error);
        tools.dispatch(getPendingPayments({ payload: request.payload.cardId }));
      },
      done() {
        tools.dispatch(getPendingPayments({ payload: request.payload.cardId }));
        walletMakeAPaymentCompleteEvent();
        notify(request.onSuccess);
      },
    }),
  { resource: 'paymentMade', ...oneAtATime('isPendingMakingPayment') },
);

export const changePayment = operation(
  'changePayment',
  (request: CheckedRequest<CardPayment>, tools) =>
    handleResult(() => changePaymentOnce(request.payload), request, tools, {
      failed(error) {
        walletChangeAPaymentErrorEvent(error);
        tools.dispatch(getPendingPayments({ payload: request.payload.cardId }));
      },
      done() {
        tools.dispatch(getPendingPayments({ payload: request.payload.cardId }));
        walletChangeAPaymentCompleteEvent();
        tools.dispatch(
          addToast({
            message: 'Payment Updated',
            icon: 'success',
            backgroundColor: Colors.BRAND_PRIMARY,
          }),
        );
        notify(request.onSuccess);
      },
    }),
  oneAtATime('isPendingChangingPayment'),
);

export const cancelPendingPayment = operation(
  'cancelPendingPayment',
  (request: CheckedRequest<string>, tools) =>
    handleResult(() => cancelPaymentOnce(request.payload), request, tools, {
      failed(error) {
        walletCancelPaymentErrorEvent(error);
        tools.dispatch(getPendingPayments({ payload: request.payload }));
      },
      done() {
        walletCancelPaymentEvent();
        tools.dispatch(getPendingPayments({ payload: request.payload }));
        notify(request.onSuccess);
      },
    }),
  oneAtATime('isPendingCancelPendingPayment'),
);

// Bank accounts
export const saveFundingAccount = operation(
  'saveFundingAccount',
  (request: Request<BankAccountForm>, tools) =>
    handleResult(() => saveFundingAccountOnce(request.payload), request, tools, {
      failed: walletAddFundingAccountErrorEvent,
      done() {
        tools.dispatch(getFundingAccounts());
        notify(request.onSuccess);
      },
    }),
  { resource: 'fundingAccountSaved', ...oneAtATime('isPendingSavingFundingAccount') },
);

export const deleteFundingAccount = operation(
  'deleteFundingAccount',
  (request: Request<string>, tools) =>
    handleResult(() => deleteFundingAccountOnce(request.payload), request, tools, {
      failed: walletDeleteFundingAccountErrorEvent,
      async done() {
        walletDeleteFundingAccountEvent();
        await tools.dispatch(getFundingAccounts());
        notify(request.onSuccess);
      },
    }),
);
