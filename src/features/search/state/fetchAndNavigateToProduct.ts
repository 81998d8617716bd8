import { UIMessages } from '@/core/constants/messages';
import { BottomTabs, ExploreStackScreens } from '@/core/routes';
import { type Operation, operation } from '@/core/store/operation';
import { getProduct } from '@/features/products/record/operations';
import { SystemAlert } from '@/platform/alerts';
import { type Navigation, openOnTab, openPage } from '@/ui/screens/ways';
import { getAlgoliaProducts } from './operations';

export interface ProductLookUp {
  /** A product id or SKU. */
  query: string;
  /** Tells also whether the shopper is still where the look-up began. */
  navigation: Navigation & { isFocused: () => boolean };
  navFrom?: string;
}

/** The places that the shopper comes back to from a product on the explore tab. */
const RETURN_SCREENS = new Map<string | undefined, string>([
  ['savedList', BottomTabs.SAVED],
  ['account', BottomTabs.ACCOUNT],
  ['registry', BottomTabs.ACCOUNT],
]);

function openProduct(id: string, { navigation, navFrom }: ProductLookUp) {
  const returnScreen = RETURN_SCREENS.get(navFrom);
  if (returnScreen) {
    const params = { id, returnScreen, returnScreenParams: {}, navFrom };
    openOnTab(navigation, BottomTabs.EXPLORE, ExploreStackScreens.PRODUCT, params);
  } else {
    openPage(navigation, ExploreStackScreens.PRODUCT, { id, navFrom });
  }
}

/**
 * Opens the one product that a code or id finds, unless the shopper has gone elsewhere by then. The
 * code of a variant has that one chosen.
 */
export const fetchAndNavigateToProduct: Operation<unknown, ProductLookUp> = operation(
  'fetchAndNavigateToProduct',
  async (lookUp: ProductLookUp, { dispatch }) => {
    const found = await dispatch(getAlgoliaProducts({ query: lookUp.query }));
    if (!lookUp.navigation.isFocused()) return {};
    if (getAlgoliaProducts.rejected.match(found)) {
      console.error('Failed to fetch products from Algolia:', found.payload?.message);
      SystemAlert.show(UIMessages.GENERIC_ERROR, undefined, [
        { text: 'Cancel' },
        { text: 'Try Again', onPress: () => dispatch(fetchAndNavigateToProduct(lookUp)) },
      ]);
      return {};
    }
    const [hit, another] = found.payload.products.hits;
    if (!hit || another) {
      SystemAlert.show('Product not found');
      return {};
    }
    openProduct(hit.objectID, lookUp);
    const isVariant = hit.variants.some(({ sku }) => sku === lookUp.query);
    const choice = isVariant && { variantId: lookUp.query, selectVariantId: true };
    const loaded = await dispatch(getProduct({ payload: { id: hit.objectID, ...choice } }));
    if (getProduct.rejected.match(loaded)) {
      console.error('Failed to fetch product details:', loaded.payload?.message);
    }
    return {};
  },
);
