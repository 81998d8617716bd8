import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/sleep';
import { notify, operation, type Request } from '@/core/store/operation';
import { type AutoPayRequest, CardPaymentsApi } from './api';
import type { CheckedRequest } from './asSeen';
import {
  getAutomaticPaymentConfigNewCompleteEvent,
  getAutomaticPaymentConfigNewErrorEvent,
  walletCancelAutoPaySubmitCompleteEvent,
  walletCancelAutoPaySubmitErrorEvent,
  walletCancelAutoPayVerifyCompleteEvent,
  walletCancelAutoPayVerifyErrorEvent,
  walletGetAutoPaymentErrorEvent,
  walletHoldAutoPaySubmitCompleteEvent,
  walletHoldAutoPaySubmitErrorEvent,
  walletHoldAutoPayVerifyCompleteEvent,
  walletHoldAutoPayVerifyErrorEvent,
  walletManageAutoPaySubmitCompleteEvent,
  walletManageAutoPaySubmitErrorEvent,
  walletManageAutoPayVerifyCompleteEvent,
  walletManageAutoPayVerifyErrorEvent,
  walletsetUpAutoPaySubmitCompleteEvent,
  walletsetUpAutoPaySubmitErrorEvent,
  walletsetUpAutoPayVerifyCompleteEvent,
  walletsetUpAutoPayVerifyErrorEvent,
} from './events';
import { handleResult } from './handleResult';
import type { ManageAutoPayResponseMessageModel } from './models';
import { oneAtATime, type PendingMark } from './oneAtATime';
import { getFundingAccounts } from './operations';
import { cancelAutoPayOnce, holdAutoPayOnce, submitAutoPayOnce } from './outcomes';

export const getAutomaticPaymentConfig = operation(
  'getAutomaticPaymentConfig',
  (request: Request<string>, tools) =>
    handleResult(() => CardPaymentsApi.getAutomaticPaymentConfig(request.payload), request, tools, {
      failed: walletGetAutoPaymentErrorEvent,
      done: () => notify(request.onSuccess),
    }),
);

export const getAutomaticPaymentConfigNew = operation(
  'getAutomaticPaymentConfigNew',
  (request: Request<string>, tools) =>
    handleResult(
      () => CardPaymentsApi.getAutomaticPaymentConfigNew(request.payload),
      request,
      tools,
      {
        failed: getAutomaticPaymentConfigNewErrorEvent,
        done() {
          notify(request.onSuccess);
          tools.dispatch(getFundingAccounts());
          getAutomaticPaymentConfigNewCompleteEvent();
        },
      },
    ),
);

interface Step<Payload, Data> {
  pending: PendingMark;
  send: (payload: Payload) => Promise<ServiceResult<Data>>;
  failed: (error: HttpErrorResponseModel) => void;
  completed: (payload: Payload) => void;
}

/** The data of the change, or only the card's id. */
type Change = AutoPayRequest | string;

const readAgain = (change: Change) =>
  getAutomaticPaymentConfig({ payload: typeof change === 'string' ? change : change.cardId });

/**
 * Creates an operation for the first step of a change, which loads the texts that the customer must
 * read.
 */
const verify = <Payload extends Change>(
  type: string,
  { pending, send, failed, completed }: Step<Payload, ManageAutoPayResponseMessageModel>,
) =>
  operation(
    type,
    (request: Request<Payload>, tools) =>
      handleResult(() => send(request.payload), request, tools, {
        failed(error) {
          failed(error);
          // If the bank refuses the change, the stored state may be outdated.
          tools.dispatch(readAgain(request.payload));
        },
        done() {
          notify(request.onSuccess);
          completed(request.payload);
        },
      }),
    { resource: 'autoPayDisclosures', ...oneAtATime(pending) },
  );

/** In milliseconds. The shopper shouldn't wait longer for the reload after a change. */
const MAX_WAIT = 3_000;

/**
 * Creates an operation for the second step, which makes the change. Before it calls `onSuccess`, it
 * reloads the settings, so that the next page shows the new state.
 */
const submit = <Payload extends Change>(
  type: string,
  { pending, send, failed, completed }: Step<Payload, unknown>,
) =>
  operation(
    type,
    (request: CheckedRequest<Payload>, tools) =>
      handleResult(() => send(request.payload), request, tools, {
        failed(error) {
          failed(error);
          tools.dispatch(readAgain(request.payload));
        },
        async done() {
          await Promise.race([tools.dispatch(readAgain(request.payload)), sleep(MAX_WAIT)]);
          if (tools.hasLeft()) return;
          notify(request.onSuccess);
          completed(request.payload);
        },
      }),
    oneAtATime(pending),
  );

export const setUpAutoPayVerify = verify('setUpAutoPayVerify', {
  pending: 'isPendingSettingUpAutoPay',
  send: CardPaymentsApi.verifyAutoPay,
  failed: walletsetUpAutoPayVerifyErrorEvent,
  completed: walletsetUpAutoPayVerifyCompleteEvent,
});

export const setUpAutoPaySubmit = submit('setUpAutoPaySubmit', {
  pending: 'isPendingSettingUpAutoPay',
  send: submitAutoPayOnce,
  failed: walletsetUpAutoPaySubmitErrorEvent,
  completed: ({ paymentType }) => walletsetUpAutoPaySubmitCompleteEvent(paymentType),
});

export const manageAutoPayVerify = verify('manageAutoPayVerify', {
  pending: 'isPendingManageAutoPay',
  send: CardPaymentsApi.verifyAutoPay,
  failed: walletManageAutoPayVerifyErrorEvent,
  completed: walletManageAutoPayVerifyCompleteEvent,
});

export const manageAutoPaySubmit = submit('manageAutoPaySubmit', {
  pending: 'isPendingManageAutoPay',
  send: submitAutoPayOnce,
  failed: walletManageAutoPaySubmitErrorEvent,
  completed: walletManageAutoPaySubmitCompleteEvent,
});

/** Skips the next automatic payment. */
export const putAutoPayOnHoldVerify = verify('putAutoPayOnHoldVerify', {
  pending: 'isPendingHoldingAutoPay',
  send: CardPaymentsApi.putAutoPayOnHoldVerify,
  failed: walletHoldAutoPayVerifyErrorEvent,
  completed: walletHoldAutoPayVerifyCompleteEvent,
});

export const putAutoPayOnHoldSubmit = submit('putAutoPayOnHoldSubmit', {
  pending: 'isPendingHoldingAutoPay',
  send: holdAutoPayOnce,
  failed: walletHoldAutoPaySubmitErrorEvent,
  completed: walletHoldAutoPaySubmitCompleteEvent,
});

export const cancelAutoPayVerify = verify('cancelAutoPayVerify', {
  pending: 'isPendingCancelAutoPay',
  send: CardPaymentsApi.cancelAutoPayVerify,
  failed: walletCancelAutoPayVerifyErrorEvent,
  completed: walletCancelAutoPayVerifyCompleteEvent,
});

export const cancelAutoPaySubmit = submit('cancelAutoPaySubmit', {
  pending: 'isPendingCancelAutoPay',
  send: cancelAutoPayOnce,
  failed: walletCancelAutoPaySubmitErrorEvent,
  completed: walletCancelAutoPaySubmitCompleteEvent,
});
