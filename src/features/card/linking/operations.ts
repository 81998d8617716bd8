import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { CardCustomerLinkApi, type LinkForm } from './api';
import { changeAtBank, UPDATES_LINK, updateAccount } from './changeLink';
import {
  walletConnectMyCardCompleteEvent,
  walletConnectMyCardErrorEvent,
  walletConnectMyCardOverwriteErrorEvent,
  walletRetryConnectMyCardCompleteEvent,
} from './events';

async function link(
  form: LinkForm,
  overwriteAllowed: boolean,
  tools: OperationTools,
): Promise<ServiceResult> {
  const request = { ...form, overwriteAllowed };
  const result = await changeAtBank('link card', tools, {
    value: request,
    send: () => CardCustomerLinkApi.linkCustomerWithCardAccount(request),
    doubt: 'We could not confirm that your card is linked.',
  });
  return result.error ? result : updateAccount('link card', tools);
}

interface LinkEvents {
  failed: (error: HttpErrorResponseModel) => void;
  complete: () => void;
}

const linkOperation = (type: string, overwriteAllowed: boolean, events: LinkEvents) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<LinkForm>, tools) => {
      const result = await link(payload, overwriteAllowed, tools);
      if (tools.hasLeft()) return result;
      if (result.error) {
        events.failed(result.error);
        notify(onError);
      } else {
        events.complete();
        notify(onSuccess);
      }
      return result;
    },
    UPDATES_LINK,
  );

export const linkCustomerWithCardAccount = linkOperation('linkCustomerWithCardAccount', false, {
  failed: walletConnectMyCardErrorEvent,
  complete: walletConnectMyCardCompleteEvent,
});

/** Links the card even if it is linked to another account. */
export const linkOverwriteCustomerWithCardAccount = linkOperation(
  'linkOverwriteCustomerWithCardAccount',
  true,
  {
    failed: walletConnectMyCardOverwriteErrorEvent,
    complete: walletRetryConnectMyCardCompleteEvent,
  },
);
