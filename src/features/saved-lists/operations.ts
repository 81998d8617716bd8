/*
 * Reads and changes the shopper's lists through `SavedListApi`. Each change is built with
 * `listChange`, which runs the request, reloads the lists and then tells the caller how it ended.
 * The requests go through `change`, together with a `read` and a `find` that recognise the
 * finished change in the service's own data, so a lost response needn't count as a failure.
 * Creating a list with a product leads on to `addSavedListItem`, and that to `removeCartItem` if a
 * cart line was given, so each step starts only after the one before it has succeeded.
 */
import { change } from '@/api/http/change';
import type { Options } from '@/api/http/request';
import { HttpStatusCodes } from '@/api/http/status';
import type { ServiceResult } from '@/core/errors/requestError';
import { failureToast } from '@/core/messages/toasts';
import {
  notify,
  type OperationOptions,
  type OperationTools,
  operation,
  type Request,
} from '@/core/store/operation';
import { selectReadStatus } from '@/core/store/reads';
import type { AppDispatch, RootState } from '@/core/store/state';
import { removeCartItem } from '@/features/cart/lines/operations';
import { selectCartItemIds } from '@/features/cart/selectors';
import {
  type RenamedSavedList,
  type SavedListAddition,
  SavedListApi,
  type SavedListRemoval,
} from './api';
import { savedListCreateEvent, savedListDeleteEvent } from './events';
import { SavedListItemsModel, type SavedListModel, type SavedListProductListModel } from './models';
import {
  selectIsPendingMakeSavedList,
  selectListsToLoad,
  selectRegistrant,
  selectSavedListName,
} from './selectors';

// Operations on the same data share a resource, so that an older response never undoes a newer
// change.
const UPDATES_LISTS = { resource: 'saved lists' };
const UPDATES_ONE_LIST = { ...UPDATES_LISTS, isPart: true };
/**
 * Reading and changing the items of one list must use the same text, or an old response could
 * overwrite a newer change. For the list `l1` it is `items of saved list l1`, so other lists are
 * kept apart from it.
 */
const inList = (savedListId: string) => `items of saved list ${savedListId}`;

export const getSavedLists = operation(
  'getSavedList',
  () => SavedListApi.getSavedLists(),
  UPDATES_LISTS,
);

export const getSavedListItems = operation(
  'getSavedListItems',
  async (savedListId: string, { dispatch, hasLeft }) => {
    const result = await SavedListApi.getSavedListItems(savedListId);
    // The list may have been deleted on another phone.
    if (result.status === HttpStatusCodes.NOT_FOUND && !hasLeft()) dispatch(getSavedLists());
    // The failed result is returned even when the lists are reloaded, so the read itself still
    // ends as a failure.
    return result;
  },
  { resource: inList },
);

/**
 * Loads the items of all lists that may have changed. Only then is it known which products are
 * saved.
 */
export const getMissingSavedListItems =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    // Which items to load is worked out from the lists in the store, so a failed read of the lists
    // is started again here. It isn't awaited: the loop below works with the lists that the store
    // holds at this moment.
    if (selectReadStatus(getState(), getSavedLists, undefined).hasFailed) dispatch(getSavedLists());
    for (const id of selectListsToLoad(getState())) dispatch(getSavedListItems(id));
  };

/** Creates an operation that changes the lists or their items, and then reloads the lists. */
const listChange = <Payload, Result, Type extends string>(
  type: Type,
  run: (payload: Payload, tools: OperationTools) => Promise<ServiceResult<Result>>,
  options?: OperationOptions<Request<Payload>>,
) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<Payload>, tools) => {
      // Everything the operation does by itself, such as its toast, its analytics event or a
      // follow-up operation, happens inside `run`, and so before the lists are reloaded and the
      // callbacks are called.
      const result = await run(payload, tools);
      // Skip the callbacks if another customer has signed in.
      if (tools.hasLeft()) return result;
      // The list may have been deleted on another phone.
      const hasChanged = !result.error || result.status === HttpStatusCodes.NOT_FOUND;
      // A response of 404 reloads the lists but is still an error, so `onError` is called below.
      // After a 500 the lists aren't reloaded, and `onError` is called as well. The reload isn't
      // awaited, so a callback may run before the new lists arrive.
      if (hasChanged) tools.dispatch(getSavedLists());
      notify(result.error ? onError : onSuccess);
      return result;
    },
    options,
  );

interface SavedProduct extends SavedListAddition {
  /** The cart line to move to the list. */
  cartItemId?: string;
}

/** Saves a product, and reloads the list. */
async function save(
  addition: SavedListAddition,
  tools: OperationTools,
): Promise<ServiceResult<SavedListProductListModel>> {
  const { savedListId, productId } = addition;
  // The product counts as saved once an item with its `sku` is in the list, however the request
  // itself ended. A lost response therefore ends as a success if the product did arrive.
  const result = await change(tools, {
    what: ['save product', addition],
    send: () => SavedListApi.addSavedListItem(addition),
    read: (options) => SavedListApi.getSavedListItems(savedListId, options),
    find: ({ items }) => items.find(({ sku }) => sku === productId),
    // The list may refuse a product that it already has.
    isUnique: true,
  });
  // The items are reloaded after a failure too. The result is returned without waiting for them.
  tools.dispatch(getSavedListItems(savedListId));
  return result;
}

export const addSavedListItem = listChange(
  'addSavedListItem',
  async ({ cartItemId, ...addition }: SavedProduct, tools) => {
    // `cartItemId` was split off above, so the service is sent only the addition itself. It is
    // compared with the cart as it is after saving, because the line may have been removed in the
    // meantime.
    const { dispatch, getState, hasLeft } = tools;
    const result = await save(addition, tools);
    if (hasLeft()) return result;
    if (result.error) {
      dispatch(failureToast('Error Saving'));
    } else if (cartItemId && selectCartItemIds(getState()).includes(cartItemId)) {
      // Only remove the product from the cart after it was saved, so that it can't be lost.
      dispatch(removeCartItem({ payload: cartItemId }));
    }
    return result;
  },
  {
    // This is the resource of `getSavedListItems` for the same list, so a read that started before
    // the product was saved can't hide it again.
    resource: ({ payload }) => inList(payload.savedListId),
    isPart: true,
    // Ignore a second tap.
    condition: ({ payload }, { getState }) => {
      // The tap is ignored only if both the product and the list are pending. While a chair is
      // being saved to `l1`, a second tap for `l1` does nothing, but saving it to `l2` goes ahead
      // if nothing is pending for `l2`.
      const { isPendingProductId, isPendingSavedListId } = getState().savedList;
      return !(
        isPendingProductId.includes(payload.productId) &&
        isPendingSavedListId.includes(payload.savedListId)
      );
    },
  },
);

/** A list that was deleted on another phone has no items left. */
async function readRest(savedListId: string, options?: Options) {
  const result = await SavedListApi.getSavedListItems(savedListId, options);
  const isGone = result.status === HttpStatusCodes.NOT_FOUND;
  // Without this, a 404 would make the check after a removal fail, although the item is gone
  // together with its list.
  return isGone ? { data: SavedListItemsModel() } : result;
}

export const deleteSavedListItem = listChange(
  'deleteSavedListItem',
  async (removal: SavedListRemoval, tools) => {
    const { savedListId, itemId } = removal;
    const result = await change(tools, {
      what: ['remove saved product', removal],
      send: () => SavedListApi.deleteSavedListItem(removal),
      read: (options) => readRest(savedListId, options),
      // `every` is true for an empty array, so removing the last item, or an item of a deleted
      // list, counts as done. Items are compared by `itemId` here, while saving looks for the
      // `sku`.
      find: ({ items }) => items.every((item) => item.itemId !== itemId),
    });
    tools.dispatch(getSavedListItems(savedListId));
    return result;
  },
  { resource: ({ payload }) => inList(payload.savedListId), isPart: true },
);

interface SavedListToMake {
  name: string;
  description: string;
  /** The product that is saved to the new list. */
  productId?: string;
  /**
   * The cart line to move to the new list. It has an effect only together with `productId`.
   */
  cartItemId?: string;
}

function createList(
  { name, description }: SavedListToMake,
  tools: OperationTools,
): Promise<ServiceResult<SavedListModel>> {
  const registrant = selectRegistrant(tools.getState());
  return change<SavedListModel, SavedListModel[]>(tools, {
    what: ['create list', name],
    send: () => SavedListApi.makeSavedList({ name, description, registrant }),
    read: SavedListApi.getSavedLists,
    shown: () => Object.values(tools.getState().savedList.savedLists),
    // Names needn't be unique, so a list with the right name counts as the new one only if its id
    // isn't in `before`. If `l1` was already called Trip and the service now returns `l1` and `l2`
    // with that name, `l2` is found.
    find: (lists, before = []) =>
      lists.find((list) => list.name === name && !before.some(({ id }) => id === list.id)),
  });
}

export const makeSavedList = listChange(
  'makeSavedList',
  async (list: SavedListToMake, tools) => {
    const { productId, cartItemId } = list;
    const result = await createList(list, tools);
    // Without a list there is nothing to save the product to, and after a change of customer the
    // product must not end up in the other account. `listChange` handles the result in both cases.
    if (result.error || tools.hasLeft()) return result;
    savedListCreateEvent(result.data?.name ?? '');
    const savedListId = result.data?.id;
    if (productId && savedListId) {
      // The list gets one of the product, whatever the quantity of the cart line is.
      const payload = { savedListId, productId, quantity: 1, cartItemId };
      // Not awaited, so creating the list succeeds even if saving the product then fails. In that
      // case `addSavedListItem` shows its own toast and leaves the product in the cart.
      tools.dispatch(addSavedListItem({ payload }));
    }
    return result;
  },
  {
    ...UPDATES_ONE_LIST,
    // Two quick submits would otherwise create two lists with the same name.
    condition: (_, { getState }) => !selectIsPendingMakeSavedList(getState()),
  },
);

export const renameSavedList = listChange(
  'renameSavedList',
  (list: RenamedSavedList, tools) =>
    change<SavedListModel, SavedListModel[]>(tools, {
      what: ['rename list', list.savedListId],
      value: list.name,
      send: () => SavedListApi.renameSavedList(list),
      read: SavedListApi.getSavedLists,
      // The id and the new name must both match. The right id with the old name means that the
      // rename hasn't reached the service.
      find: (lists) => lists.find(({ id, name }) => id === list.savedListId && name === list.name),
    }),
  UPDATES_ONE_LIST,
);

export const deleteSavedList = listChange(
  'deleteSavedList',
  async (savedListId: string, tools) => {
    const { error, asOf } = await change(tools, {
      what: ['delete list', savedListId],
      send: () => SavedListApi.deleteSavedList(savedListId),
      read: SavedListApi.getSavedLists,
      // This is also true when no lists are left, so deleting the last one is recognised.
      find: (lists) => lists.every(({ id }) => id !== savedListId),
    });
    if (error) return { error };
    // `listChange` reloads the lists only after this function returns, so the name is looked up
    // before the reload can drop the list. No event is sent for a deletion that failed.
    savedListDeleteEvent(selectSavedListName(tools.getState(), savedListId));
    return { data: savedListId, asOf };
  },
  UPDATES_ONE_LIST,
);
