import { change } from '@/api/http/change';
import { isRefusal } from '@/api/http/status';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { toCents } from '@/core/format/money';
import { notify, operation, type Request } from '@/core/store/operation';
import { type AutoPayRequest, CardPaymentsApi } from './api';
import { type CheckedRequest, NOT_SENT } from './asSeen';
import { toldByPage, withData } from './changes';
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
import { autoPaySettings } from './lateReads';
import {
  AutoPayStatus,
  type CardAutoPaymentConfigModel,
  type ManageAutoPayResponseMessageModel,
} from './models';
import { getFundingAccounts, reloadAccounts } from './operations';
import { selectAutoPayIsOff } from './selectors';
import { noteAutoPay } from './unseenOutcomes';

const settingsOf = (cardId: string) => `AutoPay settings of ${cardId}`;

export const getAutomaticPaymentConfig = operation(
  'getAutomaticPaymentConfig',
  (request: Request<string>, tools) =>
    handleResult(() => autoPaySettings.read(request.payload, tools), request, tools, {
      failed: walletGetAutoPaymentErrorEvent,
      done: () => notify(request.onSuccess),
    }),
  { resource: ({ payload }) => settingsOf(payload) },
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
  send: (payload: Payload) => Promise<ServiceResult<Data>>;
  failed: (error: HttpErrorResponseModel) => void;
  completed: (payload: Payload) => void;
}

/** The data of the change, or only the card's id. */
type Change = AutoPayRequest | string;

export const cardOf = (change: string | { cardId: string }): string =>
  typeof change === 'string' ? change : change.cardId;

const readAgain = (change: Change) => getAutomaticPaymentConfig({ payload: cardOf(change) });

interface Verification<Payload> extends Step<Payload, ManageAutoPayResponseMessageModel> {
  /** Only possible while AutoPay is on. */
  needsAutoPay?: boolean;
}

/**
 * Creates an operation for the first step of a change, which loads the texts that the customer must
 * read.
 */
const verify = <Payload extends Change>(
  type: string,
  { send, needsAutoPay, failed, completed }: Verification<Payload>,
) =>
  operation(
    type,
    (request: Request<Payload>, tools) => {
      const { payload } = request;
      async function loadTexts() {
        const result = await send(payload);
        if (!isRefusal(result.status)) return result;
        // Another phone may have changed AutoPay. If it is off now, the page says so.
        const reading = await tools.dispatch(readAgain(payload));
        const isMoot =
          needsAutoPay &&
          getAutomaticPaymentConfig.fulfilled.match(reading) &&
          selectAutoPayIsOff(tools.getState(), cardOf(payload));
        return isMoot ? NOT_SENT : result;
      }
      return handleResult(loadTexts, request, tools, {
        failed(error) {
          failed(error);
          reloadAccounts(tools);
        },
        done() {
          notify(request.onSuccess);
          completed(payload);
        },
      });
    },
    { resource: 'autoPayDisclosures', once: true },
  );

interface Submission<Payload> extends Step<Payload, true> {
  /** Whether the bank has made the change. */
  isMade: (settings: CardAutoPaymentConfigModel, payload: Payload) => boolean;
}

const hasStatus =
  (wanted: AutoPayStatus) =>
  ({ status }: CardAutoPaymentConfigModel) =>
    status === wanted;

const hasSettings = (settings: CardAutoPaymentConfigModel, request: AutoPayRequest) =>
  settings.status !== AutoPayStatus.NOT_ENROLLED &&
  settings.paymentType === request.paymentType &&
  settings.fundingAccountIdentifier === request.fundingAccountIdentifier &&
  (request.paymentType !== 'SET_AMOUNT' ||
    toCents(settings.amount ?? 0) === toCents(request.amount));

/**
 * Creates an operation for the second step, which makes the change. The slice then stores the new
 * settings, because reloading them may take long.
 */
const submit = <Payload extends Change>(
  type: string,
  { send, isMade, failed, completed }: Submission<Payload>,
) =>
  operation(
    type,
    (request: CheckedRequest<Payload>, tools) => {
      const { payload } = request;
      const cardId = cardOf(payload);
      async function sendOnce() {
        const result = await change<unknown, CardAutoPaymentConfigModel>(toldByPage(tools), {
          what: ['AutoPay', cardId],
          value: [type, payload],
          send: () => send(payload),
          read: (options) => CardPaymentsApi.getAutomaticPaymentConfig(cardId, options),
          find: (settings) => isMade(settings, payload),
          isUnique: true,
        });
        return withData(result, true);
      }
      return handleResult(autoPaySettings.rememberBefore(cardId, tools, sendOnce), request, tools, {
        reload: () => tools.dispatch(readAgain(payload)),
        failed(error) {
          failed(error);
          reloadAccounts(tools);
        },
        done() {
          notify(request.onSuccess);
          completed(payload);
        },
        note: () => noteAutoPay(cardId),
      });
    },
    // While the change is in doubt, the settings don't count as known.
    { resource: ({ payload }) => settingsOf(cardOf(payload)), once: true },
  );

export const setUpAutoPayVerify = verify('setUpAutoPayVerify', {
  send: CardPaymentsApi.verifyAutoPay,
  failed: walletsetUpAutoPayVerifyErrorEvent,
  completed: walletsetUpAutoPayVerifyCompleteEvent,
});

export const setUpAutoPaySubmit = submit('setUpAutoPaySubmit', {
  send: CardPaymentsApi.submitAutoPay,
  isMade: hasSettings,
  failed: walletsetUpAutoPaySubmitErrorEvent,
  completed: ({ paymentType }) => walletsetUpAutoPaySubmitCompleteEvent(paymentType),
});

export const manageAutoPayVerify = verify('manageAutoPayVerify', {
  send: CardPaymentsApi.verifyAutoPay,
  failed: walletManageAutoPayVerifyErrorEvent,
  completed: walletManageAutoPayVerifyCompleteEvent,
});

export const manageAutoPaySubmit = submit('manageAutoPaySubmit', {
  send: CardPaymentsApi.submitAutoPay,
  isMade: hasSettings,
  failed: walletManageAutoPaySubmitErrorEvent,
  completed: walletManageAutoPaySubmitCompleteEvent,
});

export const putAutoPayOnHoldVerify = verify('putAutoPayOnHoldVerify', {
  needsAutoPay: true,
  send: CardPaymentsApi.putAutoPayOnHoldVerify,
  failed: walletHoldAutoPayVerifyErrorEvent,
  completed: walletHoldAutoPayVerifyCompleteEvent,
});

/** Skips the next automatic payment. */
export const putAutoPayOnHoldSubmit = submit('putAutoPayOnHoldSubmit', {
  send: CardPaymentsApi.putAutoPayOnHoldSubmit,
  isMade: hasStatus(AutoPayStatus.ON_HOLD),
  failed: walletHoldAutoPaySubmitErrorEvent,
  completed: walletHoldAutoPaySubmitCompleteEvent,
});

export const cancelAutoPayVerify = verify('cancelAutoPayVerify', {
  needsAutoPay: true,
  send: CardPaymentsApi.cancelAutoPayVerify,
  failed: walletCancelAutoPayVerifyErrorEvent,
  completed: walletCancelAutoPayVerifyCompleteEvent,
});

export const cancelAutoPaySubmit = submit('cancelAutoPaySubmit', {
  send: CardPaymentsApi.cancelAutoPaySubmit,
  isMade: hasStatus(AutoPayStatus.NOT_ENROLLED),
  failed: walletCancelAutoPaySubmitErrorEvent,
  completed: walletCancelAutoPaySubmitCompleteEvent,
});
