import { notify, operation, type Request } from '@/core/store/operation';
import { ContentApi } from './api';
import { ContentKeys } from './contentKeys';
import { CampaignPageModel, ContentModel, PlpFilterResponseModel } from './models';

const SHARED = { shared: true };

const byKey = <Model>(type: string, model: (source: unknown) => Model) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<string>, { getState }) => {
      const result = await ContentApi.getByKey(payload, model, getState().adminTools);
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
  (_: undefined, { getState }) =>
    ContentApi.getByKey(ContentKeys.PLP_FILTER, PlpFilterResponseModel, getState().adminTools),
  SHARED,
);

export const getOffersContent = operation(
  'getOffersContent',
  ({ payload }: Request<string[]>) => ContentApi.getOffersContent(payload),
  { place: 'offers content' },
);
