import { mobileApi, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { operation } from '@/core/store/operation';
import { SavedListModel } from './models';

export const getSavedLists = operation('getSavedList', () =>
  modelsOf(mobileApi.get(API_PATHS.savedList), SavedListModel),
);
