import { liteClient } from 'algoliasearch/lite';
import { EnvironmentConfig, searchClientOptions } from '@/core/config/environment';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import { logNonFatal } from '@/core/reports/crashLogger';
import { getAlgoliaIndexName } from './indexNames';
import { type ProductSearchRecord, readHits } from './models';

const { ALGOLIA_APP_ID, ALGOLIA_PUBLIC_API_KEY } = EnvironmentConfig;

/**
 * In milliseconds, for slow mobile networks. `connect` lasts until the response begins. Searches in
 * the sandbox have more time (`src/core/config/sandbox.ts`).
 */
const TIMEOUTS = { connect: 5000, read: 10_000, write: 10_000 };

/** Creates a new client for each search, because a client caches its responses. */
export const searchClient = () =>
  liteClient(ALGOLIA_APP_ID, ALGOLIA_PUBLIC_API_KEY, {
    timeouts: TIMEOUTS,
    ...searchClientOptions,
  });

/** Returns the products with these ids in the same order, without those missing from the index. */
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

/** An error with a message that is shown instead of the products. */
export const searchError = ({ status }: { status?: number } = {}): HttpErrorResponseModel =>
  HttpErrorResponseModel({ status, message: status ? UIMessages.GENERIC_ERROR : NO_ANSWER });

/** Converts a call of the search service to a `ServiceResult`. Never throws. */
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
