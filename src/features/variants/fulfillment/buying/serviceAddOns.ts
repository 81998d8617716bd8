/*
 * Decides which services can be offered with a product, from the feature flags, the delivery
 * method and the chosen variant.
 */
import { selectIsFeatureEnabled } from '@/core/remote-config/flags';
import type { RootState } from '@/core/store/state';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import {
  selectProduct,
  selectValidSelectedVariantId,
} from '@/features/products/details/chosenVariant';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import type { ServiceAddOnProduct } from '@/features/products/record/models';

/**
 * One shared array, so that repeated calls return the same reference and subscribed components
 * don't render again for an empty result.
 */
const NONE: ServiceAddOnProduct[] = [];

/** The services for the chosen variant. They depend on the chosen delivery method. */
export function selectServiceAddOns(state: RootState, productId: string): ServiceAddOnProduct[] {
  // Pickup and shipping each have their own flag, and same-day delivery has no services. With only
  // the pickup flag on, a switch to shipping empties the list.
  const isOffered = {
    [AddToCartTypes.BOPIS]: selectIsFeatureEnabled(state, 'serviceAddOnsBOPISEnabled'),
    [AddToCartTypes.SHIP]: selectIsFeatureEnabled(state, 'serviceAddOnsShippingEnabled'),
    [AddToCartTypes.SAME_DAY]: false,
  }[selectSelectedFulfillmentMethod(state, productId)];
  const hasVariant = selectValidSelectedVariantId(state, productId) !== '';
  return (isOffered && hasVariant && selectProduct(state, productId)?.serviceAddOnProducts) || NONE;
}
