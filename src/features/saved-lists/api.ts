/*
 * Wraps the requests for saved lists and their items, and turns the responses into models or, for
 * deletions, a plain completion. All of them go through the one `lists` client.
 */
import { queuedApi } from '@/api/http/queuedApi';
import type { Options } from '@/api/http/request';
import { AS_SENT, doneOf, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { SavedListItemsModel, SavedListModel, SavedListProductListModel } from './models';

interface SavedListNames {
  name: string;
  description: string;
}

interface NewSavedList extends SavedListNames {
  registrant: { email: string; firstName: string; lastName: string };
}

export interface RenamedSavedList extends SavedListNames {
  savedListId: string;
}

export interface SavedListAddition {
  savedListId: string;
  /** The SKU of a variant, or the product id of a gift card. */
  productId: string;
  quantity: number;
}

export interface SavedListRemoval {
  savedListId: string;
  itemId: string;
}

/**
 * Shared by every call below; a second client would have a queue of its own.
 */
const lists = queuedApi();

export const SavedListApi = {
  getSavedLists: (options?: Options) =>
    modelsOf(lists.get(API_PATHS.savedList, undefined, options), SavedListModel),

  makeSavedList: (list: NewSavedList) =>
    modelOf(lists.post(API_PATHS.savedList, list), SavedListModel, AS_SENT),

  // The id goes into the path and is taken out of the body, which holds just the name and the
  // description.
  renameSavedList: ({ savedListId, ...names }: RenamedSavedList) =>
    modelOf(lists.put(API_PATHS.renameSavedList(savedListId), names), SavedListModel, AS_SENT),

  deleteSavedList: (savedListId: string) =>
    doneOf(lists.delete(API_PATHS.deleteSavedList(savedListId))),

  getSavedListItems: (savedListId: string, options?: Options) =>
    modelOf(
      lists.get(API_PATHS.getSavedListItems(savedListId), undefined, options),
      SavedListItemsModel,
      AS_SENT,
    ),

  // The service calls the id `sku`, also for a gift card: `{ productId: 'A1', quantity: 2 }` is
  // sent as `{ sku: 'A1', quantity: 2 }`.
  addSavedListItem: ({ savedListId, productId, quantity }: SavedListAddition) =>
    modelOf(
      lists.post(API_PATHS.savedListItems(savedListId), { sku: productId, quantity }),
      SavedListProductListModel,
      AS_SENT,
    ),

  /** The service uses PUT to remove an item. */
  deleteSavedListItem: ({ savedListId, itemId }: SavedListRemoval) =>
    doneOf(lists.put(API_PATHS.deleteSavedListItem(savedListId), { itemId })),
};
