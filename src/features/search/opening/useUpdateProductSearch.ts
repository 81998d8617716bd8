/*
 * Connects other screens to the product store and the navigator. A barcode scan loads one product
 * and leaves the outcome to the callbacks, while refinements start a search and open the product
 * list at once, before the answer arrives.
 */
import { useNavigation } from '@react-navigation/native';
import { ExploreStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { getProduct } from '@/features/products/record/operations';
import { openPage } from '@/ui/screens/navigation';
import { AttributeValueModel } from '../query/attributes';
import { getAlgoliaProducts } from '../state/operations';
import { clearHasBarcodeScanError } from '../state/slice';

/** Starts a search or loads a product from outside the search screens. */
export function useUpdateProductSearch() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  return {
    searchFromBarcodeScan(id: string, onSuccess?: () => void, onError?: () => void) {
      // Clears the error of an earlier scan, so that it doesn't linger while the new product
      // loads.
      dispatch(clearHasBarcodeScanError());
      dispatch(getProduct({ payload: { id }, onSuccess, onError }));
    },

    searchFromAlgoliaRefinements(
      refinements?: Record<string, unknown> | AttributeValueModel[] | null,
      category?: string,
      onSale?: boolean | string,
      title?: string,
    ) {
      const attributes = AttributeValueModel.fromRefinements(refinements);
      // Only the boolean true asks for sale products; a missing value or a string becomes false.
      dispatch(getAlgoliaProducts({ attributes, category, onSale: onSale === true }));
      openPage(navigation, ExploreStackScreens.DRAWER_PRODUCT_LIST, { category, title });
    },
  };
}
