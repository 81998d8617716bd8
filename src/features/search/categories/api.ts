import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { AllMenusModel, CategoryDetailModel } from './models';

const { ZOVODAREZA_BASEURL } = EnvironmentConfig;

export const CategoryApi = {
  getMenus: () =>
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.menus}`),
      responseToModels(AllMenusModel, false),
      handleErrorResponse,
    ),

  getCategoryDetails: () =>
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.categoryDetails}`),
      responseToModels<CategoryDetailModel[]>(CategoryDetailModel, false),
      handleErrorResponse,
    ),
};
