/*
 * Decides whether the registry button is shown, checking the product first and then the selected
 * variant. The shopper needs at least one active registry. Before a variant is selected, the
 * product alone decides.
 */
import type { RootState } from '@/core/store/state';
import { selectProductDetails } from '@/features/products/details/selectors';
import { selectVariantOfSku } from '@/features/products/details/variantSelectors';
import { firstValue } from '@/features/products/record/attributes';
import { selectActiveRegistryIds } from '../selectors';

/** Whether the product, or its selected variant, can be added to a registry. */
export function selectShouldShowRegistryButtonPDP(
  state: RootState,
  { productId, variantId }: { productId: string; variantId: string },
): boolean {
  const product = selectProductDetails(state, productId);
  if (!product || selectActiveRegistryIds(state).length === 0) return false;
  const { isEvent, isRestricted, canBeShipped, isGiftCard } = product;
  // A gift card passes without being shippable, but events and restricted products are turned down
  // first, whatever their other flags say.
  if (isEvent || isRestricted || !(canBeShipped || isGiftCard)) return false;
  if (!variantId) return true;
  const variant = selectVariantOfSku(state, { productId, variantId });
  // An unknown variant yields an empty object, so `isInStock` is undefined and the strict
  // comparison below returns false.
  const { isInStock, isComingSoon } = variant?.availability ?? {};
  const needsCheck = firstValue(variant?.newAttributes, 'eCheckpointRequired');
  return isInStock === true && !isComingSoon && !needsCheck;
}
