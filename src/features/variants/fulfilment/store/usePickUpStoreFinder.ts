/*
 * Builds a callback that navigates to the store list, nested in its own stack. The product and its
 * current store travel along as route parameters, so the list knows what it is choosing for and
 * which store to start from.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { FindAStoreStackScreens, RootStackScreens } from '@/core/routes';
import {
  ProductIdContext,
  useProductIdSelector,
} from '@/features/products/components/ProductIdContext';
import { selectProductSpecificStoreId } from '@/features/stores/productStores';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { FeaturesWithFindAStore } from '../../findAStoreContexts';

/** Opens the list of stores to choose where the product of the page is picked up. */
export function usePickUpStoreFinder() {
  const navigation = useNavigation();
  const navigateLock = useNavigateLock();
  const productId = use(ProductIdContext);
  const initiallySelectedStoreId = useProductIdSelector(selectProductSpecificStoreId);
  return () => {
    // The lock is asked on each call, before anything is opened; if it refuses, the tap does
    // nothing.
    if (!navigateLock()) return;
    navigation.navigate(RootStackScreens.FIND_A_STORE, {
      screen: FindAStoreStackScreens.FIND_A_STORE,
      params: {
        productId,
        initiallySelectedStoreId,
        context: FeaturesWithFindAStore.ProductDetail,
      },
    });
  };
}
