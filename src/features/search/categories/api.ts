/*
 * Requests the menus and the category details from the mobile API and converts them to models, a
 * single one for the menus and several for the details.
 */
import { AS_SENT, mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { AllMenusModel, CategoryDetailModel } from './models';

export const CategoryApi = {
  getMenus: () => modelOf(mobileApi.get(API_PATHS.menus), AllMenusModel, AS_SENT),
  getCategoryDetails: () =>
    modelsOf(mobileApi.get(API_PATHS.categoryDetails), CategoryDetailModel, AS_SENT),
};
