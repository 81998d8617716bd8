import { change } from '@/api/http/change';
import { HttpStatusCodes } from '@/api/http/status';
import { reasonOf } from '@/core/errors/reason';
import type { ServiceResult } from '@/core/errors/requestError';
import { own } from '@/core/records/own';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import { inBackground } from '@/core/store/refresh';
import type { RootState } from '@/core/store/state';
import { RegistryApi } from './api';
import { getRegistryById, resourceOf } from './loading';
import type { RegistryDetailsModel } from './models';

/** `onError` receives the reason as text for the shopper. */
export type RegistryRequest<Payload> = Request<Payload, [], [string?]>;

interface Change<Payload> {
  send: (payload: Payload) => Promise<ServiceResult<RegistryDetailsModel>>;
  /**
   * Whether the change adds to a quantity that other people also change. Then the registry is
   * loaded first. Otherwise, if the response is lost, their change could be mistaken for this one.
   */
  addsUp?: boolean;
  /** The new values, if the change replaces some. */
  updatesOf?: (payload: Payload) => object;
  /** The shopper wouldn't notice if the change was made twice. */
  isHidden?: boolean;
  /**
   * Whether the change was made. `before` is only set for changes with `addsUp`, and only if loading
   * the registry succeeded.
   */
  isMade: (now: RegistryDetailsModel, payload: Payload, before?: RegistryDetailsModel) => boolean;
  reportSuccess?: (payload: Payload) => void;
  reportError?: (payload: Payload, reason: string) => void;
  /** Reloads the shopper's list of registries, which contains the SKUs of their items. */
  reload?: (tools: OperationTools) => unknown;
  isRunning?: (payload: Payload, state: RootState['registry']) => boolean;
}

/** Creates an operation that changes a registry. The response is the whole registry. */
export const registryChange = <Payload extends { registryId: string; itemId?: string }>(
  type: string,
  {
    send,
    addsUp,
    updatesOf,
    isHidden,
    isMade,
    reportSuccess,
    reportError,
    reload,
    isRunning,
  }: Change<Payload>,
) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: RegistryRequest<Payload>, tools) => {
      const { registryId, itemId } = payload;
      const updates = updatesOf?.(payload);
      const result = await change(tools, {
        what: updates ? [type, registryId, itemId, Object.keys(updates)] : [type, payload],
        value: updates,
        send: () => send(payload),
        read: (options) => RegistryApi.getRegistryById(registryId, options),
        shown: () => own(tools.getState().registry.registries, registryId),
        readsFirst: addsUp,
        find: (now, before) => isMade(now, payload, before) && now,
        waitsForLast: isHidden,
      });
      if (tools.hasLeft()) return result;
      if (result.error) {
        reportError?.(payload, reasonOf(result.error));
        notify(onError, reasonOf(result.error));
        // The item, or the whole registry, may have been deleted on another phone.
        if (result.status === HttpStatusCodes.NOT_FOUND) {
          tools.dispatch(inBackground(getRegistryById(registryId)));
        }
        return result;
      }
      const isHeld = Boolean(own(tools.getState().registry.registries, registryId));
      if (!isHeld || result.status !== HttpStatusCodes.NOT_MODIFIED) {
        reportSuccess?.(payload);
        await reload?.(tools);
      }
      notify(onSuccess);
      return result;
    },
    {
      resource: ({ payload }) => resourceOf(payload.registryId),
      condition: ({ payload }, { getState }) => !isRunning?.(payload, getState().registry),
    },
  );
