/*
 * Builds the web address of a product from the store and offers it through a share button. The
 * selector prefers the id of the chosen variant, and its empty result for an unknown product hides
 * the button.
 */
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import {
  selectProduct,
  selectValidSelectedVariantId,
} from '@/features/products/details/chosenVariant';
import { productAddress, ShareHelper, shareProductEvent } from '@/features/products/ShareHelper';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';

/** The web address of the chosen variant, or of the product if none is chosen. */
export const selectProductShareMessage = (state: RootState, productId: string): string =>
  selectProduct(state, productId)
    ? productAddress(selectValidSelectedVariantId(state, productId) || productId)
    : '';

export function ProductShare({ productId }: { productId: string }) {
  const message = useParametricSelector(selectProductShareMessage, productId);
  if (!message) return null;

  // The event goes out first and the promise of the share sheet is not awaited, so a tap is
  // reported even if the shopper then closes the sheet.
  function share() {
    shareProductEvent(productId);
    ShareHelper.product(message);
  }
  return (
    <IconButton label="Share" onPress={share}>
      <Icons.Share size={24} />
    </IconButton>
  );
}
