/*
 * Offers the store requests as actions. Each one pairs a GET with a converter for its answer and
 * the shared error handler, all passed to requestAction. Store lists, details and geolocation use
 * one base URL, while content documents use another and go through `document`.
 */
import {
  HttpRequestUtility,
  handleErrorResponse,
  requestAction,
  responseToModels,
} from '@/api/http/request';
import { API_PATHS } from '@/api/paths';
import { EnvironmentConfig } from '@/core/config/environment';
import { segment } from '@/core/text/segment';
import {
  AmplienceStoreModel,
  GeolocationModel,
  StoreDetailsModel,
  StoreHoursModel,
  StoreModel,
} from './models';

/**
 * Both addresses are read once, when the module loads, so a later change to EnvironmentConfig
 * wouldn't reach these requests.
 */
const { ZOVODAREZA_BASEURL, AMPLIENCE_API_BASEURL } = EnvironmentConfig;

const document = <Model>(key: string, model: (source: unknown) => Model) =>
  requestAction(
    HttpRequestUtility.get(`${AMPLIENCE_API_BASEURL}content/key/${segment(key)}`),
    responseToModels(model),
    handleErrorResponse,
  );

/**
 * Ids go through `segment` before they enter a path; the fixed API_PATHS are used as they are.
 */
export const StoresApi = {
  stores: () =>
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.stores}`),
      responseToModels<StoreModel[]>(StoreModel),
      handleErrorResponse,
    ),
  getStoreById: (id: string) =>
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.stores}/${segment(id)}`),
      responseToModels(StoreDetailsModel),
      handleErrorResponse,
    ),
  getStoreByDeliveryKey: (id: string) => document(id, AmplienceStoreModel),
  // The suffix is added before the key is turned into a path segment, so id 12 asks for the
  // document 12-hours.
  getStoreHours: (id: string) => document(`${id}-hours`, StoreHoursModel),
  /** The server finds the place of the phone by itself. */
  getGeolocation: () =>
    requestAction(
      HttpRequestUtility.get(`${ZOVODAREZA_BASEURL}${API_PATHS.geolocation}`),
      responseToModels(GeolocationModel),
      handleErrorResponse,
    ),
};
