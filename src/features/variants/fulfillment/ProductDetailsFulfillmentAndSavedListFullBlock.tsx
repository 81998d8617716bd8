/*
 * Fills an `Offer` with the quantity control, the delivery and cart block, and the buttons for
 * lists and registries. As `Offer` draws its children only for an available variant, the list and
 * registry buttons disappear along with the cart button when the variant is sold out or coming
 * soon.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { SavedListAndRegistryButtonSection } from '@/features/saved-lists/saving/SavedListAndRegistryButtonSection';
import { Spacing } from '@/ui/theme/spacing';
import { ProductFulfillmentBlock } from './buying/ProductFulfillmentBlock';
import { Offer } from './Offer';
import { ProductDetailsQuantity } from './quantity/ProductDetailsQuantity';

interface FulfillmentBlockProps {
  product: ProductDetails;
  handleShowBottomSheet: () => void;
}

/** The purchase options of the chosen variant, with buttons to save it in a list or registry. */
export const ProductDetailsFulfillmentAndSavedListFullBlock = ({
  product,
  handleShowBottomSheet,
}: FulfillmentBlockProps) => (
  <View style={styles.block}>
    <Offer product={product} quantity={<ProductDetailsQuantity />}>
      <ProductFulfillmentBlock handleShowBottomSheet={handleShowBottomSheet} product={product} />
      <SavedListAndRegistryButtonSection product={product} />
    </Offer>
  </View>
);

/**
 * The sign-up form in `UnavailableVariant` cancels this gutter with an equal negative margin, so
 * change both together.
 */
const styles = StyleSheet.create({ block: { gap: Spacing.X4, padding: Spacing.GUTTER } });
