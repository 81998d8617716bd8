import { AS_SENT, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { operation } from '@/core/store/operation';
import { SavedListItemsModel, SavedListModel } from './models';

export const getSavedLists = operation('getSavedList', () =>
  modelsOf(mobileApi.get(API_PATHS.savedList), SavedListModel),
);

export const getSavedListItems = operation('getSavedListItems', (savedListId: string) =>
  modelOf(mobileApi.get(API_PATHS.getSavedListItems(savedListId)), SavedListItemsModel, AS_SENT),
);
