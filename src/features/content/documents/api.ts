import { HttpRequestUtility, JSON_BODY } from '@/api/http/request';
import { AS_SENT, modelOf } from '@/api/http/service';
import { CONTENT_PREVIEW_HOST_SUFFIX, EnvironmentConfig } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import { list, record } from '@/core/records/record';
import type { RootState } from '@/core/store/state';
import { segment } from '@/core/text/segment';
import { OfferAnswer } from './models';

/** The date to preview. Null previews the content as it is prepared now. */
type Preview = Pick<RootState['adminTools'], 'chosenDate'>;

function baseOf(preview?: Preview): string {
  if (!preview) return EnvironmentConfig.AMPLIENCE_API_BASEURL;
  const base = EnvironmentConfig.AMPLIENCE_API_BASEURL_PREVIEW;
  if (!preview.chosenDate) return base;
  return base.replace(
    CONTENT_PREVIEW_HOST_SUFFIX,
    `-gvzrfgnzc-${preview.chosenDate}${CONTENT_PREVIEW_HOST_SUFFIX}`,
  );
}

/** Encodes each part of the key, which can be a path. */
const pathOf = (key: string) => key.split('/').map(segment).join('/');

const MAX_KEYS = 12;

const offerAnswers = list(OfferAnswer);

/** If there is only one response, it may be sent without an array. */
const FetchAnswer = record({
  responses: { read: (sent: unknown) => offerAnswers.read([sent].flat()) },
});

interface OffersContent {
  responses: OfferAnswer[];
  /** Whether the request for some of the documents failed. */
  isIncomplete?: boolean;
}

export const ContentApi = {
  /** Loads the document with this delivery key, including all documents that it links to. */
  getByKey: <Model>(key: string, model: (source: unknown) => Model, preview?: Preview) =>
    modelOf(
      HttpRequestUtility.get(
        `${baseOf(preview)}content/key/${pathOf(key)}?depth=all&format=inlined`,
      ),
      model,
      AS_SENT,
    ),

  /** Loads many documents, with several requests at a time. Skips those whose request fails. */
  async getOffersContent(keys: string[]): Promise<ServiceResult<OffersContent>> {
    const groups = Array.from({ length: Math.ceil(keys.length / MAX_KEYS) }, (_, index) =>
      keys.slice(index * MAX_KEYS, (index + 1) * MAX_KEYS),
    );
    const results = await Promise.all(
      groups.map((group) =>
        HttpRequestUtility.post(
          `${EnvironmentConfig.AMPLIENCE_API_BASEURL}content/fetch`,
          { requests: group.map((key) => ({ key })) },
          JSON_BODY,
        ),
      ),
    );
    return {
      data: {
        responses: results.flatMap(({ data }) => FetchAnswer(data).responses),
        isIncomplete: results.some(({ error }) => error),
      },
    };
  },
};
