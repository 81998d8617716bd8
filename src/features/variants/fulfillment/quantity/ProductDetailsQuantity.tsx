/*
 * Gathers the limits for the current product and hands them to `QuantityRow`, which keeps the
 * count within them. The chosen delivery method matters twice: inside `selectQuantityLimit`, and
 * for the wording of the message about an exceeded limit.
 */
import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { selectMaxQuantityString } from '@/features/products/details/orderOptions';
import { selectSelectedFulfillmentMethod } from '@/features/products/details/selectors';
import { selectVaraintMinimumOrderQuantity } from '@/features/products/details/variantSelectors';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { QuantityRow } from './QuantityRow';
import { selectQuantityLimit } from './quantityLimit';

/** The quantity, limited to what is available with the chosen delivery method. */
export function ProductDetailsQuantity() {
  const productId = use(ProductIdContext);
  const minimum = useProductIdSelector(selectVaraintMinimumOrderQuantity);
  // Null means no limit. The same value goes into the label, so the text and the enforced maximum
  // can't differ.
  const limit = useChosenVariantSelector(selectQuantityLimit);
  const label = useParametricSelector(selectMaxQuantityString, {
    productId,
    effectiveMaxQuantity: limit,
  });
  const method = useProductIdSelector(selectSelectedFulfillmentMethod);
  // Any method other than BOPIS counts as shipping, as in `selectQuantityLimit`.
  const way = method === AddToCartTypes.BOPIS ? 'pickup' : 'shipping';
  return (
    <QuantityRow
      label={label ?? 'Quantity'}
      maximum={limit}
      maximumName={`the available quantity for ${way}`}
      minimum={minimum}
    />
  );
}
