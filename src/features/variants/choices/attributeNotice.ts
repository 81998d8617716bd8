import type { RootState } from '@/core/store/state';
import { selectVariantNoticeCalloutMessage } from '@/features/products/details/availability';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { UNAVAILABLE_SELECTION } from '@/features/products/details/orderOptions';
import { selectVariantAttributeTable } from '@/features/products/details/variantSelectors';

/** Whether no variant matches the current choices. */
const hasNoMatch = (state: RootState, productId: string): boolean =>
  Object.values(selectVariantAttributeTable(state, productId) ?? {})
    .flatMap((values) => Object.values(values))
    .some(({ isSelected, isAvailable }) => isSelected && !isAvailable);

/** The note for the chosen variant, or a message if no variant matches the choices. */
export function selectAttributeNotice(state: RootState, productId: string): string {
  const variantId = selectValidSelectedVariantId(state, productId);
  if (variantId) return selectVariantNoticeCalloutMessage(state, { productId, variantId });
  return hasNoMatch(state, productId) ? UNAVAILABLE_SELECTION : '';
}
