/*
 * Joins two lookups in the store for one value of the current product: the attribute itself, and
 * its marks for selection and availability. The product comes from context, so callers pass only
 * the value's id.
 */
import { use } from 'react';
import { own } from '@/core/records/own';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectVariantAttributeTable } from '@/features/products/details/variantSelectors';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { setSelectedVariants } from '@/features/products/state/slice';
import { selectVariantAttributesMap, type VariantAttribute } from '../choices/attributeValues';

/**
 * Stands in for an id that the product's map doesn't have, so callers needn't check for undefined.
 */
const UNKNOWN: VariantAttribute = { id: '', groupId: '', name: '' };

/** A value of the current product, and whether it is selected and available. */
export function useVariantAttribute(id: string) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const attribute =
    own(useParametricSelector(selectVariantAttributesMap, productId), id) ?? UNKNOWN;
  // The table is keyed by group, then by value, so the attribute must be found first. Without an
  // entry, both flags are false.
  const marks = useAppSelector((state) =>
    own(own(selectVariantAttributeTable(state, productId), attribute.groupId), id),
  );
  return {
    ...attribute,
    isAvailable: marks?.isAvailable ?? false,
    isSelected: marks?.isSelected ?? false,
    /** Selects the value, or clears the selection. */
    toggle: () => dispatch(setSelectedVariants(attribute, productId)),
  };
}
