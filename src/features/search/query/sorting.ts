import { getAlgoliaIndexName } from './indexNames';

/** The sort orders, as shown to the shopper. */
export const SortRule = {
  NEWEST: 'Newest',
  MOST_POPULAR: 'Most Popular',
  PRICE_LOW_TO_HIGH: 'Price: Low to High',
  PRICE_HIGH_TO_LOW: 'Price: High to Low',
} as const;
export type SortRule = (typeof SortRule)[keyof typeof SortRule];

/** Each sort order has its own index. The product index itself is sorted by popularity. */
export const SORT_RULE_INDEX_SUFFIX: Record<SortRule, string> = {
  [SortRule.NEWEST]: 'age_asc',
  [SortRule.MOST_POPULAR]: '',
  [SortRule.PRICE_LOW_TO_HIGH]: 'price_asc',
  [SortRule.PRICE_HIGH_TO_LOW]: 'price_desc',
};

export interface SortOption {
  label: string;
  /** The name of the index with this sort order. */
  value: string;
  sortRule: SortRule;
}

const option = (sortRule: SortRule): SortOption => ({
  label: sortRule,
  value: getAlgoliaIndexName(SORT_RULE_INDEX_SUFFIX[sortRule]),
  sortRule,
});

const MOST_POPULAR = option(SortRule.MOST_POPULAR);

export const SORT_OPTIONS: readonly SortOption[] = [
  MOST_POPULAR,
  option(SortRule.NEWEST),
  option(SortRule.PRICE_LOW_TO_HIGH),
  option(SortRule.PRICE_HIGH_TO_LOW),
];

export const getDefaultSortOption = (): SortOption => MOST_POPULAR;

export const getSortOptionByRule = (rule: string): SortOption | undefined =>
  SORT_OPTIONS.find(({ sortRule }) => sortRule === rule);

export const getSortOptionByIndex = (indexName: string): SortOption | undefined =>
  SORT_OPTIONS.find(({ value }) => value === indexName);

export const getIndexForSortRule = (rule: string): string =>
  (getSortOptionByRule(rule) ?? MOST_POPULAR).value;
