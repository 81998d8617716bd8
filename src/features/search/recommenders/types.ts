/** The types of product rows in content modules. */
export const RecommenderTypes = {
  SEARCH: 'search',
  TRENDING: 'trending',
  ALTERNATIVE: 'alternative',
  COMPLEMENTARY: 'complementary',
} as const;
export type RecommenderTypes = (typeof RecommenderTypes)[keyof typeof RecommenderTypes];

/** The search service's models for recommendations. */
export const RecommenderModelTypes = {
  TRENDING_ITEMS: 'trending-items',
  BOUGHT_TOGETHER: 'bought-together',
  RELATED_PRODUCTS: 'related-products',
} as const;

/** Types that are based on the shopper's account. */
export const AccountRecommenderTypes = {
  RECENTLY_VIEWED: 'recently viewed',
  SAVED_ITEMS: 'saved items',
  BRAND_AFFINITY: 'brand affinity',
  TEAM_AFFINITY: 'team affinity',
} as const;
export type AccountRecommenderTypes =
  (typeof AccountRecommenderTypes)[keyof typeof AccountRecommenderTypes];
