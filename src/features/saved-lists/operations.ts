import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { operation } from '@/core/store/operation';
import { SavedListModel } from './models';

export const getSavedLists = operation('getSavedList', () =>
  requestAction(
    HttpRequestUtility.get(`${EnvironmentConfig.ZOVODAREZA_BASEURL}${API_PATHS.savedList}`),
    responseToModels<SavedListModel[]>(SavedListModel),
    handleErrorResponse,
  ),
);
