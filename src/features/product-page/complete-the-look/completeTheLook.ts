/*
 * Tells from the stored variants whether there is a look to offer, for the chosen variant or for
 * all of them.
 */
import type { RootState } from '@/core/store/state';
import type { ChosenVariant } from '@/features/products/details/availability';
import { selectProductDetails } from '@/features/products/details/selectors';
import { selectVariantOfSku } from '@/features/products/details/variantSelectors';

export function selectCompleteTheLookProducts(
  state: RootState,
  { productId, validSelectedVariantId }: ChosenVariant,
): string[] | null {
  const variant = selectVariantOfSku(state, { productId, variantId: validSelectedVariantId });
  // A missing variant, a missing list and an empty list all become null.
  return variant?.completeTheLook?.length ? variant.completeTheLook : null;
}

export function selectAllVariantsHaveCompleteTheLook(state: RootState, productId: string): boolean {
  const variants = selectProductDetails(state, productId)?.variants ?? [];
  // `every` is true for an empty list, so a product that isn't loaded needs the length check to
  // give false.
  return variants.length > 0 && variants.every(({ completeTheLook }) => completeTheLook?.length);
}
