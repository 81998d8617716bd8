/*
 * Connects the shared quantity row to the limits for a look. Both limits are read for the chosen
 * variant, so they can change when the shopper picks another one.
 */
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { QuantityRow } from '@/features/variants/fulfillment/quantity/QuantityRow';
import { selectLookMaximum, selectLookMinimum } from './lookQuantity';

export const CTLQuantityRow = () => (
  <QuantityRow
    label="Quantity"
    maximum={useChosenVariantSelector(selectLookMaximum)}
    maximumName="the available quantity"
    minimum={useChosenVariantSelector(selectLookMinimum)}
  />
);
