/*
 * Draws the delivery choices for a product and, below them, the status of the method in force. The
 * store holds the chosen method: a press dispatches it under the product id from context, and the
 * new value comes back through the selector to mark the selected option and pick the status. The
 * pickup option gets its state from `selectPickUp`, the same selector that
 * `ProductFulfillmentPickUpStatus` reads, so the two agree.
 */
import { use } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectBopisDetails } from '@/features/content/settings/pickUp';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { selectShowFulfillmentBasedOnInStockDate } from '@/features/products/details/availability';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { setProductFulfillmentMethod } from '@/features/products/state/slice';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Icons } from '@/ui/icons/Icons';
import { Spacing } from '@/ui/theme/spacing';
import { FulfillmentOption } from './FulfillmentOption';
import { ProductFulfillmentPickUpStatus } from './ProductFulfillmentPickUpStatus';
import { ProductFulfillmentShipStatus } from './ProductFulfillmentShipStatus';
import { type PickUp, selectPickUp, selectPickUpTime } from './pickUp';

/**
 * `no-variant` and `no-store` are left out on purpose: there the shopper still has a choice to
 * make, so pickup isn't ruled out yet.
 */
const CANNOT_PICK_UP: PickUp[] = ['elsewhere', 'nowhere'];
/** With a larger font scale, the two options don't fit next to each other. */
const LARGEST_TEXT_IN_ROW = 1.5;

/** Lets the shopper choose a delivery method, and shows its status for the chosen variant. */
export function ProductFulfillmentOptionBlock({ product }: { product: ProductDetails }) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const method = useProductIdSelector(selectSelectedFulfillmentMethod);
  const pickUp = useChosenVariantSelector(selectPickUp);
  const pickUpTime = useAppSelector(selectPickUpTime);
  const { bopisOn } = useAppSelector(selectBopisDetails);
  const isAvailableNow = useChosenVariantSelector(selectShowFulfillmentBasedOnInStockDate);
  // A scale of exactly 1.5 still gives a row; 1.6 stacks the options.
  const isInRow = useWindowDimensions().fontScale <= LARGEST_TEXT_IN_ROW;
  // Gift cards and events get no options, but the status below is still drawn for them.
  const hasOptions = !product.isGiftCard && !product.isEvent;
  const cannotPickUp = CANNOT_PICK_UP.includes(pickUp);
  // Returns a handler instead of dispatching, so that `choose(...)` can be called while rendering.
  const choose = (chosen: AddToCartTypes) => () =>
    dispatch(setProductFulfillmentMethod(chosen, productId));

  // The subtitle has a time only for `here`; `no-variant` and `no-store` leave it empty. Any
  // method other than BOPIS, including none, leads to the shipping status.
  return (
    <>
      {hasOptions && (
        <View style={[styles.options, !isInRow && styles.stacked]}>
          {product.canBeShipped && (
            <FulfillmentOption
              icon={<Icons.Box />}
              isInRow={isInRow}
              isSelected={method === AddToCartTypes.SHIP}
              label="Shipped to You"
              onPress={choose(AddToCartTypes.SHIP)}
            />
          )}
          {bopisOn && isAvailableNow && (
            <FulfillmentOption
              icon={<Icons.ShoppingBag />}
              isInRow={isInRow}
              isSelected={method === AddToCartTypes.BOPIS}
              isUnavailable={cannotPickUp}
              label="Store Pickup"
              onPress={choose(AddToCartTypes.BOPIS)}
              subtitle={cannotPickUp ? 'Not available' : pickUp === 'here' ? pickUpTime : ''}
            />
          )}
        </View>
      )}
      {method === AddToCartTypes.BOPIS ? (
        <ProductFulfillmentPickUpStatus />
      ) : (
        <ProductFulfillmentShipStatus product={product} />
      )}
    </>
  );
}

/**
 * `stacked` comes after `options` in the style array, so it replaces the direction and keeps the
 * gap.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: Spacing.X3 },
  stacked: { flexDirection: 'column' },
});
