import { number } from '@/core/records/record';
import type { RootState } from '@/core/store/state';
import { selectMaxQuantity } from '@/features/products/details/selectors';
import { selectVariantOfSku } from '@/features/products/details/variantSelectors';
import { firstValue } from '@/features/products/record/attributes';

interface VariantOfLook {
  productId: string;
  variantId: string;
}

const LARGEST_ORDER = 999;

const limitOf = (state: RootState, variant: VariantOfLook, name: string) =>
  number.read(firstValue(selectVariantOfSku(state, variant)?.newAttributes, name));

/** The minimum order quantity of a variant. */
export const selectLookMinimum = (state: RootState, variant: VariantOfLook): number =>
  limitOf(state, variant, 'minOrderQuantity') || 1;

/** The maximum order quantity. The variant's own limit takes precedence over the product's. */
export const selectLookMaximum = (state: RootState, variant: VariantOfLook): number =>
  limitOf(state, variant, 'maxOrderQuantity') ||
  selectMaxQuantity(state, variant.productId) ||
  LARGEST_ORDER;
