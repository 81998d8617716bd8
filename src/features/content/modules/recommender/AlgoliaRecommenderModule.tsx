/*
 * Decides whether a recommender row is shown, what it asks for and which component draws it.
 * Account data narrows the request to favorite brands or teams, or replaces the row with recently
 * viewed products. Hidden rows and rows still waiting for the shopper's data don't load. All hooks
 * run before the first return, so that their order stays the same between renders.
 */
import { selectIsEmployee, selectIsShopperKnown } from '@/api/account/selectors';
import { useIsGuest } from '@/api/auth/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { RecentlyViewedProducts } from '@/features/products/recent/RecentlyViewedProducts';
import { selectRecentlyViewedProductIds } from '@/features/products/recent/selectors';
import { AccountRecommenderTypes, RecommenderTypes } from '@/features/search/recommenders/types';
import { useRecommender } from '@/features/search/recommenders/useRecommender';
import { AlgoliaRecommenderSlider } from './AlgoliaRecommenderSlider';
import { followsFavorites, selectFavoritesFilter } from './favorites';
import type { AlgoliaRecommenderModel } from './model';

/**
 * Typed as plain strings so that includes accepts any recommender type, not just these two.
 */
const NOT_FOR_EMPLOYEES: string[] = [RecommenderTypes.ALTERNATIVE, RecommenderTypes.COMPLEMENTARY];

/**
 * A row of products that are recommended by the search service or based on the shopper's account.
 */
export function AlgoliaRecommenderModule({ module }: { module: AlgoliaRecommenderModel }) {
  const { account, recommenderType } = module;
  const isEmployee = useAppSelector(selectIsEmployee);
  const isGuest = useIsGuest();
  const hasViewedProducts = useParametricSelector(selectRecentlyViewedProductIds, '').length > 0;

  const isPersonal = followsFavorites(account);
  const isForSome = NOT_FOR_EMPLOYEES.includes(recommenderType);
  const favorites = useParametricSelector(selectFavoritesFilter, account);
  // The selector stands first because a hook after && would be skipped on some renders. Other
  // kinds of rows needn't wait for the account.
  const isAwaitingShopper = !useAppSelector(selectIsShopperKnown) && (isPersonal || isForSome);
  // A personal row without favorites is hidden only with noFallback; otherwise it goes on with the
  // filter of the module.
  const isHidden = (isPersonal && account.noFallback && !favorites) || (isForSome && isEmployee);

  // Favorites replace the module's filter rather than being added to it. If there are none, the
  // empty string makes the id just the delivery id and lets filterString apply.
  const { products, isPending } = useRecommender({
    recommenderType,
    // The id contains the favorites, so that another shopper never sees them.
    recommenderId: module._meta.deliveryId + favorites,
    filters: favorites || module.filterString,
    limit: module.limit,
    threshold: module.threshold,
    objectID: module.objectIds[0],
    isWanted: !isHidden && !isAwaitingShopper,
    reloadWith: module,
  });
  // Waiting for the shopper counts as loading, or the row would vanish for lack of products and
  // reappear later.
  const isLate = isPending || isAwaitingShopper;

  if (isHidden || (products.length === 0 && !isLate)) return null;
  if (account.recommenderType === AccountRecommenderTypes.SAVED_ITEMS) return null;
  if (
    account.recommenderType === AccountRecommenderTypes.RECENTLY_VIEWED &&
    hasViewedProducts &&
    !isGuest
  ) {
    return <RecentlyViewedProducts title={account.title} />;
  }
  // Also reached by a recently viewed row if the shopper is a guest or has viewed nothing. As that
  // type isn't personal here, the row then has the title of the module.
  return (
    <AlgoliaRecommenderSlider
      isPending={isLate}
      products={products}
      title={isPersonal ? account.title : module.title}
    />
  );
}
