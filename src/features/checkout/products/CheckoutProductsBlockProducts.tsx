/*
 * Lists the rows of the order inside the expandable box: the products in the order of the
 * selector, which groups them by delivery method, and the custom items after them.
 */
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { selectCartCustomItems } from '@/features/cart/selectors';
import { Spacing } from '@/ui/theme/spacing';
import { CheckoutCustomItemRow } from './CheckoutCustomItemRow';
import { CheckoutProductRow } from './CheckoutProductRow';
import { selectCheckoutProductItemIds } from './selectors';

/** The products of the order, followed by other items. */
export function CheckoutProductsBlockProducts() {
  const itemIds = useAppSelector(selectCheckoutProductItemIds);
  const customItems = useAppSelector(selectCartCustomItems);
  // Custom items alone don't make a list: without a product, not even the padding is drawn. The
  // order preview differs here and shows custom items in any case.
  if (itemIds.length === 0) return null;
  return (
    <View style={styles.products}>
      {itemIds.map((id) => (
        <CheckoutProductRow cartItemId={id} key={id} />
      ))}
      {customItems.map((item) => (
        <CheckoutCustomItemRow customItem={item} key={item.itemId} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  products: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.X4 },
});
