import { use } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';
import { selectValidSelectedVariantId } from './details/chosenVariant';
import { ProductIdContext } from './ProductIdContext';

interface ChosenVariant {
  productId: string;
  /** The variant's SKU; "" while a choice is missing. */
  variantId: string;
  validSelectedVariantId: string;
}

/** Calls a selector for the chosen variant of the product in the current `ProductIdContext`. */
export function useChosenVariantSelector<Value>(
  selector: (state: RootState, chosen: ChosenVariant) => Value,
): Value {
  const productId = use(ProductIdContext);
  return useAppSelector((state) => {
    const variantId = selectValidSelectedVariantId(state, productId);
    return selector(state, { productId, variantId, validSelectedVariantId: variantId });
  });
}
