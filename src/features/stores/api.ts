/*
 * Collects the requests for store data and turns each answer into a model. The list, the details
 * and the geolocation come from the mobile API; pick-up settings and opening hours come from
 * content documents, which are fetched by key through one shared helper.
 */
import { HttpRequestUtility } from '@/api/http/request';
import { mobileApi, modelOf, modelsOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { segment } from '@/core/text/segment';
import { GeolocationModel } from './location/geolocation';
import { AmplienceStoreModel, StoreDetailsModel, StoreHoursModel, StoreModel } from './models';

/**
 * The key passes through `segment` because it becomes part of the URL path.
 */
const document = <Model>(key: string, model: (source: unknown) => Model) =>
  modelOf(
    HttpRequestUtility.get(`${EnvironmentConfig.AMPLIENCE_API_BASEURL}content/key/${segment(key)}`),
    model,
  );

export const StoresApi = {
  stores: () => modelsOf(mobileApi.get(API_PATHS.stores), StoreModel),
  getStoreById: (id: string) =>
    modelOf(mobileApi.get(`${API_PATHS.stores}/${segment(id)}`), StoreDetailsModel),
  getStoreByDeliveryKey: (id: string) => document(id, AmplienceStoreModel),
  // The hours are a separate document whose key is built from the store's: id 12 asks for
  // 12-hours.
  getStoreHours: (id: string) => document(`${id}-hours`, StoreHoursModel),
  /** The server determines the phone's approximate location itself. */
  getGeolocation: () => modelOf(mobileApi.get(API_PATHS.geolocation), GeolocationModel),
};
