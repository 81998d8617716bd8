import { selectCanPreviewMobileContent } from '@/api/account/selectors';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify, type OperationTools, operation, type Request } from '@/core/store/operation';
import type { RootState } from '@/core/store/state';
import { ContentApi } from './api';
import { ContentKeys } from './contentKeys';
import { CampaignPageModel, ContentModel, PlpFilterResponseModel } from './models';

const SHARED = { shared: true };

/** What the editors still prepare is only for those who may preview it. */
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
  // Who wanted to look ahead may be gone by now.
  const isWanted = !preview || preview === previewOf(tools.getState());
  return isWanted ? result : load(key, model, tools);
}

const byKey = <Model>(type: string, model: (source: unknown) => Model) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<string>, tools) => {
      const result = await load(payload, model, tools);
      notify(result.error ? onError : onSuccess);
      return result;
    },
    SHARED,
  );

/** A page of slots, by its delivery key. */
export const getContentPage = byKey('getContentPage', CampaignPageModel);

/** One document, by its delivery key. */
export const getContent = byKey('getContent', ContentModel);

export const getPlpFilterContent = operation(
  'getPlpFilterContent',
  (_: undefined, tools) => load(ContentKeys.PLP_FILTER, PlpFilterResponseModel, tools),
  SHARED,
);

export const getOffersContent = operation(
  'getOffersContent',
  async ({ payload, onSuccess }: Request<string[]>) => {
    const result = await ContentApi.getOffersContent(payload);
    notify(onSuccess);
    return result;
  },
  { place: 'offers content' },
);
