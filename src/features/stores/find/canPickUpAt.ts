import type { RootState } from '@/core/store/state';
import { selectProductIsAvailableForPickup } from '@/features/products/details/storeStock';
import { selectStore } from '../selectors';

interface PickUp {
  storeId: string;
  productId: string;
  variantId: string;
}

/** Whether the store offers pickup and, if a product is given, has it in stock. */
export function selectCanPickUpAt(
  state: RootState,
  { storeId, productId, variantId }: PickUp,
): boolean {
  const store = selectStore(state, storeId);
  if (!store?.pickupEligible) return false;
  if (!productId && !variantId) return true;
  const product = { productId: productId || variantId, variantId, storeKey: store.key };
  return selectProductIsAvailableForPickup(state, product) === 'available';
}
