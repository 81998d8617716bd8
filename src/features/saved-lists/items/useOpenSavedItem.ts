/*
 * Decides at the moment of a tap where a saved item opens. The store and the item's restriction
 * select one of two routes: a product fetch followed by navigation in the app, or the handler for
 * restricted items.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { selectSavedListProductShouldNavigateInternal } from '@/features/products/details/restriction';
import { useRestrictedItem } from '@/features/products/opening/useRestrictedItem';
import { fetchAndNavigateToProduct } from '@/features/search/opening/fetchAndNavigateToProduct';
import type { SavedItemCard } from './savedItemCard';

/**
 * Returns a function that opens a saved item's page, or the web site for items that the app can't
 * sell.
 */
export function useOpenSavedItem(navFrom: 'savedList' | 'registry' = 'savedList') {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { goToRestrictedItem } = useRestrictedItem();

  return ({
    sku,
    name,
    isRestricted,
  }: Pick<SavedItemCard, 'sku' | 'name' | 'isRestricted'>): void => {
    // Reads the state directly instead of subscribing, so rows don't redraw for it and the choice
    // is current.
    if (selectSavedListProductShouldNavigateInternal(getState(), isRestricted)) {
      dispatch(fetchAndNavigateToProduct({ query: sku, sku, navigation, navFrom }));
    } else {
      goToRestrictedItem(sku, name || '(not set)');
    }
  };
}
