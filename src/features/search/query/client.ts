import { liteClient } from 'algoliasearch/lite';
import { EnvironmentConfig, searchClientOptions } from '@/core/config/environment';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { getAlgoliaIndexName } from './indexNames';
import { type ProductSearchRecord, readHits } from './models';

const { ALGOLIA_APP_ID, ALGOLIA_PUBLIC_API_KEY } = EnvironmentConfig;

/** In milliseconds. A slow phone network must not pass for a search service that is down. */
const TIMEOUTS = { connect: 5000, read: 10_000, write: 10_000 };

/** A client remembers its answers, so each search takes a new one. */
export const searchClient = () =>
  liteClient(ALGOLIA_APP_ID, ALGOLIA_PUBLIC_API_KEY, {
    timeouts: TIMEOUTS,
    ...searchClientOptions,
  });

/** The records with these ids that the index holds, in their order. */
export async function getProductRecords(
  ids: string[],
): Promise<{ results: ProductSearchRecord[] }> {
  if (ids.length === 0) return { results: [] };
  const indexName = getAlgoliaIndexName();
  const { results } = await searchClient().customPost({
    path: '1/indexes/*/objects',
    body: { requests: ids.map((objectID) => ({ indexName, objectID })) },
  });
  return { results: readHits(results) };
}

const NO_ANSWER = 'The products didn’t load. Please check your connection and try again.';

/** What the shopper reads in place of the products. */
export const searchError = ({ status }: { status?: number } = {}): HttpErrorResponseModel =>
  HttpErrorResponseModel({ status, message: status ? UIMessages.GENERIC_ERROR : NO_ANSWER });

/** A call of the search service as the operations want it: it never throws. */
export async function searchResult<Data>(
  call: Promise<Data>,
  tag?: string,
): Promise<ServiceResult<Data>> {
  try {
    return { data: await call };
  } catch (failure) {
    logNonFatal(failure, tag);
    return { error: searchError(failure as { status?: number }) };
  }
}
