import { AccountApi } from '@/api/account/api';
import type { AccountModel } from '@/api/account/models';
import { getAccountInfo } from '@/api/account/operations';
import { selectHasQuorvelPremiereVisa } from '@/api/account/selectors';
import { withRetries } from '@/api/http/lostAnswer';
import type { HttpErrorResponseModel, ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { LinkForm } from './api';
import {
  walletConnectMyCardCompleteEvent,
  walletConnectMyCardErrorEvent,
  walletConnectMyCardOverwriteErrorEvent,
  walletRetryConnectMyCardCompleteEvent,
} from './events';
import { linkOnce } from './outcomes';

/** Links the card at the bank, and then updates the shop's account. */
async function link(
  form: LinkForm,
  overwriteAllowed: boolean,
  { getState, hasLeft }: OperationTools,
): Promise<ServiceResult<AccountModel>> {
  const { error } = await linkOnce(form, overwriteAllowed);
  if (error || hasLeft()) return { error };

  const flags = {
    hasQuorvelVisa: true,
    hasQuorvelPremiereVisa: selectHasQuorvelPremiereVisa(getState()),
  };
  const holder = await withRetries(() => AccountApi.setAccountHasQuorvelVisa(flags));
  if (holder.error || hasLeft()) return holder;
  return withRetries(() => AccountApi.setAccountHasLinkedAccount(true));
}

interface LinkEvents {
  failed: (error: HttpErrorResponseModel) => void;
  complete: () => void;
}

const linkOperation = (type: string, overwriteAllowed: boolean, events: LinkEvents) =>
  operation(type, async ({ payload, onSuccess, onError }: Request<LinkForm>, tools) => {
    const result = await link(payload, overwriteAllowed, tools);
    if (tools.hasLeft()) return result;
    if (result.error) {
      events.failed(result.error);
      notify(onError);
    } else {
      events.complete();
      tools.dispatch(getAccountInfo());
      notify(onSuccess);
    }
    return result;
  });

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
