/*
 * Contains the operations that change registries, their items and purchases, and the search.
 * Creating and deleting a registry go through `change`, which is told how to send the request, how
 * to read the current state and how to recognize the change in it. The operations on an existing
 * registry and its items describe the same things to `registryChange`. Outcomes go to the event
 * functions and the caller's callbacks, and changes that affect the account's list load it again.
 * Where an operation checks `hasLeft()`, it does so after the request and before it reports
 * anything.
 */
import { change } from '@/api/http/change';
import type { Options } from '@/api/http/request';
import { HttpStatusCodes } from '@/api/http/status';
import { reasonOf } from '@/core/errors/reason';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { notify, type OperationTools, operation } from '@/core/store/operation';
import {
  type NewRegistry,
  type RegistryAddition,
  RegistryApi,
  type RegistryEdit,
  type RegistryLine,
  type RegistryLineEdit,
  type RegistryPurchase,
  type RegistrySearch,
} from './api';
import { asEventDate } from './eventDay';
import {
  addItemToRegistryErrorEvent,
  addItemToRegistryEvent,
  createRegistryErrorEvent,
  createRegistryEvent,
  deleteRegistryErrorEvent,
  deleteRegistryEvent,
  editRegistryErrorEvent,
  editRegistryEvent,
  markPurchasedRegistryItemErrorEvent,
  markPurchasedRegistryItemEvent,
  removeItemFromRegistryErrorEvent,
  removeItemFromRegistryEvent,
  searchRegistryErrorEvent,
  searchRegistryEvent,
} from './events';
import { getAccountRegistries } from './loading';
import { chosenPartOf, RegistryDetailsModel } from './models';
import { type RegistryRequest, registryChange } from './registryChange';

/** Finds the shopper's registry that matches the form for a new one. */
async function findCreated({ name, privacy, eventDate }: NewRegistry, options?: Options) {
  // `result` keeps the status and the error of the list request. If the list couldn't be loaded,
  // `data` stays undefined; if it was loaded without a match, `data` is a registry with default
  // values.
  const { data: registries, ...result } = await RegistryApi.getAccountRegistries(options);
  // The dates are compared through `asEventDate`, because the service may send them with or
  // without a time.
  const made = registries?.find(
    (one) =>
      one.name === name &&
      one.privacy === privacy &&
      asEventDate(one.eventDate) === asEventDate(eventDate),
  );
  // The entries of the list have no custom link, which `create` needs to recognize the registry,
  // so the details are loaded as well.
  if (made) return RegistryApi.getRegistryById(made.id, options);
  // If the list has loaded, the new registry isn't in it.
  return { ...result, data: registries && RegistryDetailsModel() };
}

/**
 * `find` returns the registry itself and not just true, because `createRegistry` needs its id to
 * undo a cancelled creation. Of a link that ends in "/hart-wedding", only "hart-wedding" is
 * compared with the form.
 */
const create = (form: NewRegistry, tools: OperationTools) =>
  change(tools, {
    what: ['create registry', form],
    send: () => RegistryApi.createRegistry(form),
    read: (options) => findCreated(form, options),
    // Links are unique.
    find: (found) => chosenPartOf(found.customLink) === form.customLink && found,
    isUnique: true,
  });

/**
 * Used by `deleteRegistry` and for undoing a cancelled creation.
 */
const remove = (registryId: string, tools: OperationTools) =>
  change(tools, {
    what: ['delete registry', registryId],
    send: () => RegistryApi.deleteRegistry(registryId),
    read: RegistryApi.getAccountRegistries,
    // The registry counts as deleted when no entry has its id. That includes an empty list, for
    // which `every` is true.
    find: (registries) => registries.every(({ id }) => id !== registryId),
  });

interface Creation extends RegistryRequest<NewRegistry | undefined> {
  /** Called when the registry was created. If it returns true, the registry is deleted again. */
  isCancelled?: () => boolean;
}

export const createRegistry = operation(
  'createRegistry',
  async ({ payload, onSuccess, onError, isCancelled = () => false }: Creation, tools) => {
    const { dispatch, hasLeft } = tools;
    // Without a form nothing is sent. The caller gets an error of the same shape as one from a
    // request, but `onError` gets no reason.
    if (!payload) {
      notify(onError);
      return { error: HttpErrorResponseModel({ message: 'Missing form data', status: 400 }) };
    }
    const result = await create(payload, tools);
    // Nobody is notified and no event is reported after this point; the result is only handed
    // back.
    if (hasLeft()) return result;
    // Has to come before the outcome is reported, because a cancelled creation calls neither
    // `onSuccess` nor `onError`.
    if (isCancelled()) {
      // If the creation failed, there is no data and so nothing to delete.
      const { error } = result.data ? await remove(result.data.id, tools) : {};
      // The registry still exists, so show it in the list.
      if (error) dispatch(getAccountRegistries());
      // Contains neither data nor an error, so a cancelled creation looks neither like a new
      // registry nor like a failure.
      return { status: HttpStatusCodes.SUCCESS_NO_CONTENT };
    }
    if (result.error) {
      createRegistryErrorEvent(payload.registryType, reasonOf(result.error));
      notify(onError, reasonOf(result.error));
    } else {
      createRegistryEvent(payload.registryType);
      dispatch(getAccountRegistries());
      notify(onSuccess);
    }
    return result;
  },
  // Ignore a second tap.
  { condition: (_, { getState }) => getState().registry.isPendingCreateRegistry.length === 0 },
);

/** Reloads the list without making the shopper wait. */
const reloadInBackground = ({ dispatch }: OperationTools) => void dispatch(getAccountRegistries());

/** Whether a record contains all values that were sent. "", null and false count as equal. */
const containsAll = (held: unknown, sent: unknown): boolean =>
  typeof sent === 'object' && sent !== null
    ? Object.entries(sent).every(([field, value]) => containsAll(Object(held)[field], value))
    : held === sent || !(held || sent);

export const editRegistryDetails = registryChange('editRegistryDetails', {
  send: (edit: RegistryEdit) => RegistryApi.editRegistryDetails(edit),
  updatesOf: ({ updates }) => updates,
  // Compares only the fields that were sent. The registry holds the complete link and possibly a
  // time, so both are first reduced to the form in which they are edited: a link that ends in
  // "/hart" matches the sent "hart".
  isMade: ({ customLink, eventDate, ...now }, { updates }) =>
    containsAll(
      { ...now, customLink: chosenPartOf(customLink), eventDate: asEventDate(eventDate) },
      updates,
    ),
  // Reports the names of the changed fields, not their values.
  reportSuccess: ({ updates, registryId }) => editRegistryEvent(Object.keys(updates), registryId),
  reportError: (_, reason) => editRegistryErrorEvent(reason),
  reload: reloadInBackground,
});

export const addRegistryItem = registryChange('addRegistryItem', {
  // The quantity is an argument of its own and replaces the one in the addition, so
  // `registryChange` decides how many are sent.
  send: (addition: RegistryAddition, quantity) =>
    RegistryApi.addRegistryItem({ ...addition, quantity }),
  // The presence of the item doesn't prove an addition, since it may have been on the registry
  // before. Its quantity does: if 2 were requested and 3 are added, `countIn` goes from 2 to 5. A
  // missing item counts as 0.
  additionOf: ({ productId, quantity }) => ({
    item: productId,
    quantity,
    // Here `productId` is compared with the SKU, not with the item's id.
    countIn: ({ items }) => items.find(({ sku }) => sku === productId)?.requestedQuantity ?? 0,
  }),
  reportSuccess: ({ productId, registryId }) => addItemToRegistryEvent(productId, registryId),
  reportError: ({ productId }, reason) => addItemToRegistryErrorEvent(productId, reason),
  reload: reloadInBackground,
  isRunning: ({ productId }, { isPendingAddItem }) => isPendingAddItem.includes(productId),
});

export const updateRegistryItem = registryChange('updateRegistryItem', {
  send: (edit: RegistryLineEdit) => RegistryApi.updateRegistryItem(edit),
  updatesOf: ({ updates }) => updates,
  // If the item is no longer on the registry, `find` gives undefined and each field is compared
  // with undefined. A quantity sent as 3 then doesn't match, so the update doesn't count as made.
  isMade: ({ items }, { itemId, updates }) =>
    containsAll(
      items.find(({ id }) => id === itemId),
      updates,
    ),
  isRunning: ({ itemId }, { isPendingUpdateItem }) => isPendingUpdateItem.includes(itemId),
});

export const deleteRegistryItem = registryChange('deleteRegistryItem', {
  send: (line: RegistryLine) => RegistryApi.deleteRegistryItem(line),
  // Comparing `id` is enough, because RegistryItemModel fills it from `itemId` when a response
  // leaves it out.
  isMade: ({ items }, { itemId }) => !items.some(({ id }) => id === itemId),
  reportSuccess: ({ itemId, registryId }) => removeItemFromRegistryEvent(itemId, registryId),
  reportError: ({ itemId }, reason) => removeItemFromRegistryErrorEvent(itemId, reason),
  // Returns the promise of the reload, unlike `reloadInBackground`, so that it can be waited for.
  reload: ({ dispatch }) => dispatch(getAccountRegistries()),
  isRunning: ({ itemId }, { isPendingDeleteItem }) => isPendingDeleteItem.includes(itemId),
});

export const markRegistryItemAsPurchased = registryChange('markRegistryItemAsPurchased', {
  send: ({ registryId, updates }: RegistryPurchase, amountPurchased) =>
    RegistryApi.markRegistryItemAsPurchased({
      registryId,
      updates: { ...updates, amountPurchased },
    }),
  // Purchases are counted like additions, but by the id of the line and in `purchasedQuantity`:
  // with 1 already bought, buying 2 more gives 3.
  additionOf: ({ updates: { lineItemId, amountPurchased } }) => ({
    item: lineItemId,
    quantity: amountPurchased,
    countIn: ({ items }) => items.find(({ id }) => id === lineItemId)?.purchasedQuantity ?? 0,
  }),
  // The shopper wouldn't notice if the purchase was counted twice.
  waitsForLast: true,
  reportSuccess: ({ updates, registryId }) =>
    markPurchasedRegistryItemEvent(updates.lineItemId, registryId),
  reportError: ({ updates }, reason) =>
    markPurchasedRegistryItemErrorEvent(updates.lineItemId, reason),
  // Looks for this line only, so a purchase of another item doesn't count as running.
  isRunning: ({ updates }, { isPendingMarkAsPurchased }) =>
    isPendingMarkAsPurchased.includes(updates.lineItemId),
});

export const deleteRegistry = operation(
  'deleteRegistry',
  async ({ payload: registryId, onSuccess, onError }: RegistryRequest<string>, tools) => {
    const { dispatch, hasLeft } = tools;
    // Only the error is used. The data could be the account's list that `remove` reads, which
    // isn't a result of this operation.
    const { error } = await remove(registryId, tools);
    // The response contains nothing to store.
    const result = error ? { error } : { data: {} };
    if (hasLeft()) return result;
    if (error) {
      deleteRegistryErrorEvent(reasonOf(error));
      notify(onError, reasonOf(error));
    } else {
      deleteRegistryEvent(registryId);
      // The caller is notified before the list is requested again and doesn't have to wait for it.
      notify(onSuccess);
      dispatch(getAccountRegistries());
    }
    return result;
  },
  {
    // Refuses a second deletion of the same registry while the first is running; other registries
    // can still be deleted.
    condition: ({ payload }, { getState }) =>
      !getState().registry.isPendingDeleteRegistry.includes(payload),
  },
);

export const searchRegistries = operation(
  'searchRegistries',
  async ({ payload, onSuccess, onError }: RegistryRequest<RegistrySearch>, { hasLeft }) => {
    const result = await RegistryApi.searchRegistries(payload);
    // A search that was left reports nothing, so its late answer doesn't reach the callbacks.
    if (hasLeft()) return result;
    if (result.error) {
      notify(onError, reasonOf(result.error));
      searchRegistryErrorEvent(reasonOf(result.error));
    } else {
      searchRegistryEvent();
      notify(onSuccess);
    }
    return result;
  },
  // Only the newest search counts.
  { resource: 'registry search' },
);
