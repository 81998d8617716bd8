/*
 * Finds the products that complete the look of a chosen variant, and tells whether each variant of
 * a product has such a list.
 */
import type { RootState } from '@/core/store/state';
import { selectProductDetails } from '../details/selectors';
import { selectVariantOfSku } from '../details/variantSelectors';
import type { ChosenVariant } from './availability';

export function selectCompleteTheLookProducts(
  state: RootState,
  { productId, validSelectedVariantId }: ChosenVariant,
): string[] | null {
  const variant = selectVariantOfSku(state, { productId, variantId: validSelectedVariantId });
  // An empty list is reported as null, like a missing one.
  return variant?.completeTheLook?.length ? variant.completeTheLook : null;
}

export function selectAllVariantsHaveCompleteTheLook(state: RootState, productId: string): boolean {
  const variants = selectProductDetails(state, productId)?.variants ?? [];
  // Without the length test, a product with no variants would count as complete.
  return variants.length > 0 && variants.every(({ completeTheLook }) => completeTheLook?.length);
}
