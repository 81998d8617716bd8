import { useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { useRestrictedItem } from '@/features/products/components/useRestrictedItem';
import { fetchAndNavigateToProduct } from '@/features/search/state/fetchAndNavigateToProduct';
import { selectSavedListProductShouldNavigateInternal } from '@/features/search/state/restrictedProducts';
import type { SavedItemCard } from './savedItemCard';

/** Opens a saved item: its page, or the web site for what the app may not sell. */
export function useOpenSavedItem() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { goToRestrictedItem } = useRestrictedItem();

  return ({ sku, name, isRestricted }: SavedItemCard): void => {
    if (selectSavedListProductShouldNavigateInternal(getState(), isRestricted)) {
      dispatch(fetchAndNavigateToProduct({ query: sku, navigation, navFrom: 'savedList' }));
    } else {
      goToRestrictedItem(sku, name || '(not set)');
    }
  };
}
