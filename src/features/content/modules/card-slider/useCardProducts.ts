/*
 * Decides where the products of a card come from and whether the card is loading, hidden or
 * personal. Pinned products come first, followed by viewed products, saved ones or suggestions
 * from the recommender. The hooks run on each render, and flags tell the saved list and the
 * recommender whether their results are wanted.
 */
import { selectIsShopperKnown } from '@/api/account/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectRecentlyViewedProductsSearchResults } from '@/features/products/recent/selectors';
import { useFirstSavedList } from '@/features/saved-lists/useFirstSavedList';
import { AccountRecommenderTypes } from '@/features/search/recommenders/types';
import { useProductsByIds } from '@/features/search/recommenders/useProductsByIds';
import { useRecommender } from '@/features/search/recommenders/useRecommender';
import { followsFavorites, selectFavoritesFilter } from '../recommender/favorites';
import type { CardProps } from './CardFrame';
import { withPinned } from './cardProducts';

const DEFAULT_LIMIT = 10;
const DEFAULT_THRESHOLD = 20;

/** The products of a card for the current shopper. */
export function useCardProducts({ card, module, cardIndex }: Omit<CardProps, 'dimensions'>) {
  const { account, pinnedProducts } = card;
  // A limit of 0 is the model's default and means that none was set, so it becomes 10.
  const limit = card.limit || DEFAULT_LIMIT;

  const showsViewed = account.recommenderType === AccountRecommenderTypes.RECENTLY_VIEWED;
  const showsSaved = account.recommenderType === AccountRecommenderTypes.SAVED_ITEMS;
  const viewed = useParametricSelector(selectRecentlyViewedProductsSearchResults, '');
  const saved = useFirstSavedList({ isWanted: showsSaved }).products;

  const favorites = useParametricSelector(selectFavoritesFilter, account);
  const isWithoutFavorites = followsFavorites(account) && !favorites;
  const isForOthers = isWithoutFavorites && account.noFallback;
  // Until the shopper is known, a card that follows the account can't tell whether there are
  // favorites, so it waits instead of asking for general products.
  const isAwaitingShopper = !useAppSelector(selectIsShopperKnown) && account.useAccount;
  const isAsked = !isAwaitingShopper && !isForOthers && !showsViewed && !showsSaved;

  const pinned = useProductsByIds(pinnedProducts);
  // Asks for as many extra products as are pinned. With a limit of 10 and 3 pinned, 13 suggestions
  // still leave 10 if all three pinned ones are among them.
  const suggested = useRecommender({
    recommenderType: card.recommenderType,
    // The id contains the favorites, so that another shopper never sees them.
    recommenderId: `${module._meta.deliveryId}-${cardIndex}${favorites}`,
    filters: favorites || card.filterString,
    limit: limit + pinnedProducts.length,
    threshold: card.threshold || DEFAULT_THRESHOLD,
    objectID: pinnedProducts[0],
    isWanted: isAsked,
    reloadWith: card,
  });
  // An empty list is truthy, so a card for viewed products without any stays empty and does not
  // turn to suggestions.
  const others = (showsViewed && viewed) || (showsSaved && saved) || suggested.products;
  const products = withPinned(pinned.products, others, limit);
  const isEmpty = products.length === 0;

  return {
    products,
    isPending: isAwaitingShopper || pinned.isPending || suggested.isPending || (isAsked && isEmpty),
    isHidden: isForOthers || (isEmpty && viewed.length === 0),
    /** Whether the products are based on the shopper's account. */
    isPersonal: account.useAccount && !isWithoutFavorites,
  };
}
