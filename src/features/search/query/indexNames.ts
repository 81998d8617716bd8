import { isDev } from '@/core/config/buildEnvironment';

export const PRODUCTION_PRODUCT_INDEX = 'commercetools_products';

const PRODUCT_INDEX = isDev() ? `${PRODUCTION_PRODUCT_INDEX}_staging` : PRODUCTION_PRODUCT_INDEX;

export const POPULAR_FILTERS_INDEX = isDev() ? 'Top Refinements Staging' : 'Top Refinements';

/** The name of the product index or, with a suffix, of one of its related indices. */
export const getAlgoliaIndexName = (suffix?: string): string =>
  suffix ? `${PRODUCT_INDEX}_${suffix}` : PRODUCT_INDEX;

export const QUERY_SUGGESTIONS_INDEX = getAlgoliaIndexName('query_suggestions');
