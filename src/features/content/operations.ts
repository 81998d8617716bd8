/*
 * Defines the store operations that load content documents. Each one passes a key, or a list of
 * keys, to the content API and hands back its result.
 */
import { notify, operation, type Request } from '@/core/store/operation';
import { ContentApi } from './api';
import { ContentKeys } from './contentKeys';
import {
  CampaignPageModel,
  ContentModel,
  PlpFilterResponseModel,
  SettingsModel,
  VisaInfoSettingsModel,
} from './models';

const SHARED = { shared: true };

/**
 * Builds an operation whose payload is the delivery key, with a model for the answer.
 */
const byKey = <Model>(type: string, model: (source: unknown) => Model) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<string>, { getState }) => {
      // The admin tools state goes along with the request, so it is read when the operation runs
      // and not when it is defined.
      const result = await ContentApi.getByKey(payload, model, getState().adminTools);
      // A failure arrives as `result.error`. Exactly one of the two callbacks is picked, and the
      // result is returned in either case.
      notify(result.error ? onError : onSuccess);
      return result;
    },
    SHARED,
  );

/** A page of slots, by its delivery key. */
export const getContentPage = byKey('getContentPage', CampaignPageModel);

/** One document, by its delivery key. */
export const getContent = byKey('getContent', ContentModel);

/**
 * The key is fixed, so the first argument is unused and stands there only to reach `getState`.
 */
export const getPlpFilterContent = operation(
  'getPlpFilterContent',
  (_: undefined, { getState }) =>
    ContentApi.getByKey(ContentKeys.PLP_FILTER, PlpFilterResponseModel, getState().adminTools),
  SHARED,
);

/**
 * Unlike the page and filter operations, this doesn't pass on the admin tools state.
 */
export const getSettings = operation(
  'settings',
  () => ContentApi.getByKey(ContentKeys.SITE_SETTINGS, SettingsModel),
  SHARED,
);

export const getVisaInfoSettings = operation(
  'getVisaInfoSettings',
  () => ContentApi.getByKey(ContentKeys.VISA_INFO, VisaInfoSettingsModel),
  SHARED,
);

export const getOffersContent = operation('getOffersContent', ({ payload }: Request<string[]>) =>
  ContentApi.getOffersContent(payload),
);
