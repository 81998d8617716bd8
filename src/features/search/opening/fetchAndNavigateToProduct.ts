import { isRefusal } from '@/api/http/status';
import { UIMessages } from '@/core/constants/messages';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { type Operation, operation } from '@/core/store/operation';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { ProductsApi } from '@/features/products/record/api';
import { getProduct } from '@/features/products/record/operations';
import { chooseVariant } from '@/features/products/state/slice';
import { SystemAlert } from '@/platform/alerts';
import { type Navigation, openOnTab, openPage, reopenParams } from '@/ui/screens/navigation';
import type { ProductSearchRecord } from '../query/models';
import { getAlgoliaProducts } from '../state/operations';

export interface ProductLookUp {
  /** A product id, SKU or barcode. */
  query: string;
  /**
   * The variant to select. If the product doesn't have it, the shopper has to choose. Without it, earlier
   * choices stay. `query` isn't enough: a product's id is also the SKU of its first variant.
   */
  sku?: string;
  /** `isFocused` tells whether the shopper is still on the page where the lookup started. */
  navigation: Navigation & { isFocused: () => boolean };
  navFrom?: string;
}

/** Products from these places open on the explore tab. The others open on top of the current page. */
const OPENED_ON_EXPLORE = ['savedList', 'account', 'registry'];

function openProduct(id: string, { navigation, navFrom = '', sku }: ProductLookUp) {
  if (OPENED_ON_EXPLORE.includes(navFrom)) {
    const params = { id, navFrom, sku, ...reopenParams(navigation, { openedSku: sku }) };
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.PRODUCT, params);
  } else {
    openPage(navigation, ExploreStackScreens.PRODUCT, { id, navFrom, sku });
  }
}

/**
 * Returns the key that requests the product. Without a single match, the product is looked up
 * directly: the search leaves out sold-out products, and lists the variants of some others separately.
 */
async function productKeyOf(
  code: string,
  [hit, another]: ProductSearchRecord[],
): Promise<string | undefined> {
  if (hit && !another) return hit.objectID;
  const { data, status } = await ProductsApi.getProductDetails(code);
  // If the service fails, the product may still exist. Its page offers another try.
  return isRefusal(status) ? undefined : data?.key || code;
}

/** Finds a product and opens it, unless the shopper has left the page by then. */
export const fetchAndNavigateToProduct: Operation<unknown, ProductLookUp> = operation(
  'fetchAndNavigateToProduct',
  async (lookUp: ProductLookUp, { dispatch, getState }) => {
    const { query, sku, navigation } = lookUp;
    const found = await dispatch(getAlgoliaProducts({ query }));
    if (!navigation.isFocused()) return {};
    if (getAlgoliaProducts.rejected.match(found)) {
      console.error('Failed to fetch products from Algolia:', found.payload?.message);
      SystemAlert.show(UIMessages.GENERIC_ERROR, undefined, [
        { text: 'Cancel' },
        { text: 'Try Again', onPress: () => dispatch(fetchAndNavigateToProduct(lookUp)) },
      ]);
      return {};
    }
    const id = query && (await productKeyOf(query, found.payload.products.hits));
    if (!navigation.isFocused()) return {};
    if (!id) {
      SystemAlert.show('Product not found');
      return {};
    }
    // A product that has loaded before is shown at once. The response then keeps what the shopper has
    // chosen in the meantime.
    const isLoaded = selectProduct(getState(), id) !== undefined;
    if (sku !== undefined) dispatch(chooseVariant(sku, id));
    openProduct(id, lookUp);
    const request = { id, variantId: sku, selectVariantId: !isLoaded };
    const loaded = await dispatch(getProduct({ payload: request }));
    if (getProduct.rejected.match(loaded)) {
      console.error('Failed to fetch product details:', loaded.payload?.message);
    }
    return {};
  },
);
