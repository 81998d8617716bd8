/*
 * Shows a stepper for the number of items, while the number itself lives outside this component,
 * behind `useProductCount`. The store supplies a minimum, a limit and a label for the product and
 * its chosen variant. Taps change the number one at a time within those bounds, and an effect
 * lowers it when the limit drops below what was already picked, for example after a switch from
 * shipping to pickup.
 */
import { use, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { AddToCartTypes } from '@/features/cart/addToCartTypes';
import { useProductCount } from '@/features/product-page/page/ProductCountContext';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import { selectVaraintMinimumOrderQuantity } from '@/features/products/details/variantSelectors';
import { selectMaxQuantityString } from '@/features/products/messages/orderOptions';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { SystemAlert } from '@/platform/alerts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { useIsShown } from '@/ui/screens/useIsShown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectQuantityLimit } from './quantityLimit';

/** How many the shopper wants, within what can be had. */
export function ProductDetailsQuantity() {
  const productId = use(ProductIdContext);
  const [quantity, setQuantity] = useProductCount();
  const minimum = useProductIdSelector(selectVaraintMinimumOrderQuantity);
  // Null means that no limit is known, so both the effect and `add` then let any quantity stand.
  const limit = useChosenVariantSelector(selectQuantityLimit);
  const label = useParametricSelector(selectMaxQuantityString, {
    productId,
    effectiveMaxQuantity: limit,
  });
  // `selectQuantityLimit` reads the same selector, so the word in the alert matches the method
  // that the limit was worked out for.
  const method = useProductIdSelector(selectSelectedFulfillmentMethod);
  const isPickUp = method === AddToCartTypes.BOPIS;
  // A page under another one waits until the shopper is back to read why.
  const isShown = useIsShown();

  // With 5 picked and a limit that falls to 3, this sets 3 and tells the shopper once: the next
  // run finds 3 <= 3 and stops. `isShown` has to be a dependency, because the correction that was
  // held back on a covered page must run when the page is shown again.
  useEffect(() => {
    if (!isShown || limit === null || quantity <= limit) return;
    setQuantity(limit);
    SystemAlert.show(
      `The selected quantity exceeds the available quantity for ${isPickUp ? 'pickup' : 'shipping'}. Your quantity has been adjusted to ${limit}.`,
    );
  }, [isShown, limit, quantity, setQuantity, isPickUp]);

  function add() {
    // At a limit of 3, a tap on 2 gives 3, and a tap on 3 leaves the number alone and explains
    // why. The plus button therefore stays enabled at the limit.
    if (limit === null || quantity < limit) setQuantity(quantity + 1);
    else SystemAlert.show('You have reached the maximum quantity available for this product.');
  }
  // Uses <= rather than ===, so that a quantity below the minimum can't be reduced further either.
  const isLeast = quantity <= minimum;

  return (
    <View style={styles.block}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label ?? 'Quantity'}
      </Text>
      <View style={styles.row}>
        <IconButton
          label="reduce quantity by one"
          disabled={isLeast}
          onPress={() => setQuantity(quantity - 1)}
          style={isLeast && styles.faint}
        >
          <Icons.Minus />
        </IconButton>
        <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.5} style={styles.quantity}>
          {quantity}
        </Text>
        <IconButton label="increase quantity by one" onPress={add}>
          <Icons.Plus />
        </IconButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.X1 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.X4,
    padding: Spacing.X2,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
  },
  faint: { opacity: 0.25 },
  quantity: {
    ...BodyTextStyles.medium,
    minWidth: Spacing.X6,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
