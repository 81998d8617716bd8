/*
 * Shows a product's price above one line about its availability. It first resolves the chosen
 * variant from the product id, then asks for messages about that pair. Details of the variant come
 * first, and the product's own data fills in where the variant has none.
 */
import { StyleSheet, Text } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { AlgoliaPriceSummary } from '@/features/products/components/AlgoliaPriceSummary';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectSelectedVariantPriceInfoObject } from '@/features/products/details/variantSelectors';
import {
  selectIsProductOutOfStock,
  selectProductIsComingSoon,
} from '@/features/products/messages/availability';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';

interface FulfillmentBlockProps {
  productId: string;
  product: ProductDetails;
  handleShowBottomSheet: () => void;
}

export function ProductDetailsFulfillmentAndSavedListFullBlock({
  productId,
  product,
}: FulfillmentBlockProps) {
  const validSelectedVariantId = useParametricSelector(selectValidSelectedVariantId, productId);
  const variantPrice = useParametricSelector(selectSelectedVariantPriceInfoObject, productId);
  // Both message selectors take this pair, so they judge the same variant.
  const chosen = { productId, validSelectedVariantId };
  const comingSoon = useParametricSelector(selectProductIsComingSoon, chosen);
  const outOfStock = useParametricSelector(selectIsProductOutOfStock, chosen);
  // `??` passes over null and undefined only, so an empty message would still win. Example: with
  // neither message set and `isOutOfStock` true, the line reads "Out of Stock". A coming-soon
  // message takes precedence over one about stock.
  return (
    <>
      <AlgoliaPriceSummary
        isEvent={product.isEvent}
        priceInfo={variantPrice ?? product.priceInfo}
      />
      <Text maxFontSizeMultiplier={1.5} style={styles.availability}>
        {comingSoon ?? outOfStock ?? (product.isOutOfStock ? 'Out of Stock' : 'In Stock')}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  availability: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE },
});
