import { HttpRequestUtility, JSON_BODY } from '@/api/http/request';
import { AS_SENT, modelOf } from '@/api/http/service';
import { CONTENT_PREVIEW_HOST_SUFFIX, EnvironmentConfig } from '@/core/config/environment';
import type { ServiceResult } from '@/core/errors/requestError';
import { list, record } from '@/core/records/record';
import type { RootState } from '@/core/store/state';
import { segment } from '@/core/text/segment';
import { OfferAnswer } from './models';

/** The content as it will look on a chosen date, or as it stands ready now. */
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

/** A key may itself be a path. */
const pathOf = (key: string) => key.split('/').map(segment).join('/');

const MOST_KEYS = 12;

const offerAnswers = list(OfferAnswer);

/** A single response may come without a list around it. */
const FetchAnswer = record({
  responses: { read: (sent: unknown) => offerAnswers.read([sent].flat()) },
});

interface OffersContent {
  responses: OfferAnswer[];
  /** A request for some of the documents has failed. */
  isIncomplete?: boolean;
}

export const ContentApi = {
  /** The document under a delivery key, with everything it links to. */
  getByKey: <Model>(key: string, model: (source: unknown) => Model, preview?: Preview) =>
    modelOf(
      HttpRequestUtility.get(
        `${baseOf(preview)}content/key/${pathOf(key)}?depth=all&format=inlined`,
      ),
      model,
      AS_SENT,
    ),

  /** Many documents, asked for in groups one after another; a failed group is left out. */
  async getOffersContent(keys: string[]): Promise<ServiceResult<OffersContent>> {
    const responses: OfferAnswer[] = [];
    let isIncomplete = false;
    for (let first = 0; first < keys.length; first += MOST_KEYS) {
      const requests = keys.slice(first, first + MOST_KEYS).map((key) => ({ key }));
      const { data, error } = await HttpRequestUtility.post(
        `${EnvironmentConfig.AMPLIENCE_API_BASEURL}content/fetch`,
        { requests },
        JSON_BODY,
      );
      responses.push(...FetchAnswer(data).responses);
      if (error) isIncomplete = true;
    }
    return { data: { responses, isIncomplete } };
  },
};
