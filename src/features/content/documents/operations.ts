/*
 * Defines the operations that load content, with `load` choosing between published and preview
 * content for pages, documents and the product list filter. Offers take another path: they are
 * fetched in groups and never use the preview. The reducer and the components react to these
 * operations, so results reach the screen through the store.
 */
import { selectCanPreviewMobileContent } from '@/api/account/selectors';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { ContentApi } from './api';
import { ContentKeys } from './contentKeys';
import { CampaignPageModel, ContentModel, PlpFilterResponseModel } from './models';

const SHARED = { shared: true };

/** Only users who may preview content see unpublished changes. */
const previewOf = (state: RootState) =>
  selectCanPreviewMobileContent(state) && state.adminTools.previewEnabled
    ? state.adminTools
    : undefined;

async function load<Model>(
  key: string,
  model: (source: unknown) => Model,
  tools: OperationTools,
): Promise<ServiceResult<Model>> {
  const preview = previewOf(tools.getState());
  const result = await ContentApi.getByKey(key, model, preview);
  // The preview may have been changed or turned off during the request.
  const isWanted = !preview || preview === previewOf(tools.getState());
  // Compares the settings object by identity, so a change to the admin tools during a preview
  // request discards the result and loads again with the current settings. Turning the preview off
  // gives undefined, and the repeated request gets the published content.
  return isWanted ? result : load(key, model, tools);
}

const byKey = <Model>(type: string, model: (source: unknown) => Model) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<string>, tools) => {
      const result = await load(payload, model, tools);
      // The callbacks get no data; callers read it from the store or the returned result.
      notify(result.error ? onError : onSuccess);
      return result;
    },
    SHARED,
  );

/** Loads a page by its delivery key. */
export const getContentPage = byKey('getContentPage', CampaignPageModel);

/** Loads a document by its delivery key. */
export const getContent = byKey('getContent', ContentModel);

export const getPlpFilterContent = operation(
  'getPlpFilterContent',
  (_: undefined, tools) => load(ContentKeys.PLP_FILTER, PlpFilterResponseModel, tools),
  SHARED,
);

/**
 * `onSuccess` runs even if some groups failed. `isIncomplete` in the result tells the two cases
 * apart.
 */
export const getOffersContent = operation(
  'getOffersContent',
  async ({ payload, onSuccess }: Request<string[]>) => {
    const result = await ContentApi.getOffersContent(payload);
    notify(onSuccess);
    return result;
  },
  { resource: 'offers content' },
);
