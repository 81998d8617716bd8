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

/** An addition to a quantity that other people also change. */
interface Addition {
  /** Identifies the item, by its id or its SKU. */
  item: string;
  quantity: number;
  /** The item's quantity in a registry. */
  countIn: (registry: RegistryDetailsModel) => number;
}

interface Change<Payload> {
  /** `missing` is the quantity to add. An earlier attempt may already have added the rest. */
  send: (payload: Payload, missing: number) => Promise<ServiceResult<RegistryDetailsModel>>;
  /** The new values, if the change replaces some. */
  updatesOf?: (payload: Payload) => object;
  additionOf?: (payload: Payload) => Addition;
  /** Whether the change was made. An addition is recognized by its quantity instead. */
  isMade?: (now: RegistryDetailsModel, payload: Payload) => boolean;
  /** See `change`. */
  waitsForLast?: boolean;
  reportSuccess?: (payload: Payload) => void;
  reportError?: (payload: Payload, reason: string) => void;
  /** Reloads the shopper's list of registries, which contains the SKUs of their items. */
  reload?: (tools: OperationTools) => unknown;
  isRunning?: (payload: Payload, state: RootState['registry']) => boolean;
}

/** How much of an addition a registry still lacks. `before` is the registry without it. */
function missingIn(
  { quantity, countIn }: Addition,
  now?: RegistryDetailsModel,
  before?: RegistryDetailsModel,
): number {
  const added = now && before ? countIn(now) - countIn(before) : 0;
  return Math.min(Math.max(quantity - added, 0), quantity);
}

/**
 * Creates an operation that changes a registry. The response is the whole registry. The registry's
 * slice has to react to each of these operations, or the store doesn't get the response.
 */
export const registryChange = <Payload extends { registryId: string; itemId?: string }>(
  type: string,
  {
    send,
    updatesOf,
    additionOf,
    isMade,
    waitsForLast,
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
      const addition = additionOf?.(payload);
      const result = await change<RegistryDetailsModel>(tools, {
        // The shopper may change the quantity or the giver's name before trying again.
        what: [type, registryId, addition?.item ?? itemId, updates && Object.keys(updates)],
        value: updates,
        send: (now, before) => send(payload, addition ? missingIn(addition, now, before) : 0),
        read: (options) => RegistryApi.getRegistryById(registryId, options),
        shown: addition && (() => own(tools.getState().registry.registries, registryId)),
        // Otherwise, another person's change could be mistaken for this one.
        readsFirst: Boolean(addition),
        find: (now, before) =>
          (addition ? missingIn(addition, now, before) === 0 : isMade?.(now, payload)) && now,
        waitsForLast,
      });
      if (tools.hasLeft()) return result;
      if (result.error) {
        reportError?.(payload, reasonOf(result.error));
        notify(onError, reasonOf(result.error));
        // An earlier attempt may have added a part, or another phone may have deleted the item.
        if (addition || result.status === HttpStatusCodes.NOT_FOUND) {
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
