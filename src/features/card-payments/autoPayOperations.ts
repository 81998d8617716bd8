import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { sleep } from '@/core/format/sleep';
import { notify, operation, type Request } from '@/core/store/operation';
import { type AutoPayRequest, CardPaymentsApi } from './api';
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
import { follow } from './follow';
import type { ManageAutoPayResponseMessageModel } from './models';
import { oneAtATime, type PendingMark } from './oneAtATime';
import { getFundingAccounts } from './operations';
import { cancelAutoPayOnce, holdAutoPayOnce, submitAutoPayOnce } from './outcomes';

export const getAutomaticPaymentConfig = operation(
  'getAutomaticPaymentConfig',
  (request: Request<string>, tools) =>
    follow(CardPaymentsApi.getAutomaticPaymentConfig(request.payload), request, tools, {
      failed: walletGetAutoPaymentErrorEvent,
      done: () => notify(request.onSuccess),
    }),
);

export const getAutomaticPaymentConfigNew = operation(
  'getAutomaticPaymentConfigNew',
  (request: Request<string>, tools) =>
    follow(CardPaymentsApi.getAutomaticPaymentConfigNew(request.payload), request, tools, {
      failed: getAutomaticPaymentConfigNewErrorEvent,
      done() {
        notify(request.onSuccess);
        tools.dispatch(getFundingAccounts());
        getAutomaticPaymentConfigNewCompleteEvent();
      },
    }),
);

interface Step<Payload, Data> {
  pending: PendingMark;
  send: (payload: Payload) => Promise<ServiceResult<Data>>;
  failed: (error: HttpErrorResponseModel) => void;
  completed: (payload: Payload) => void;
}

/** What a change is about: all that was chosen, or the card alone. */
type Change = AutoPayRequest | string;

const readAgain = (change: Change) =>
  getAutomaticPaymentConfig({ payload: typeof change === 'string' ? change : change.cardId });

/** The first step of a change: what the customer has to read. */
const verify = <Payload extends Change>(
  type: string,
  { pending, send, failed, completed }: Step<Payload, ManageAutoPayResponseMessageModel>,
) =>
  operation(
    type,
    (request: Request<Payload>, tools) =>
      follow(send(request.payload), request, tools, {
        failed(error) {
          failed(error);
          // Who is refused may have seen it otherwise than it is by now.
          tools.dispatch(readAgain(request.payload));
        },
        done() {
          notify(request.onSuccess);
          completed(request.payload);
        },
      }),
    { place: 'autoPayDisclosures', ...oneAtATime(pending) },
  );

/** A reading that hangs keeps nobody. */
const LONGEST_WAIT = 3_000;

/** The second step: the change itself. Whoever goes on after it sees what the bank holds now. */
const submit = <Payload extends Change>(
  type: string,
  { pending, send, failed, completed }: Step<Payload, unknown>,
) =>
  operation(
    type,
    (request: Request<Payload>, tools) =>
      follow(send(request.payload), request, tools, {
        failed(error) {
          failed(error);
          tools.dispatch(readAgain(request.payload));
        },
        async done() {
          await Promise.race([tools.dispatch(readAgain(request.payload)), sleep(LONGEST_WAIT)]);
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

/** On hold, AutoPay leaves out the next payment. */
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
