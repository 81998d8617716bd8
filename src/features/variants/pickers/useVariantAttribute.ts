import { use } from 'react';
import { own } from '@/core/records/own';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectVariantAttributeTable } from '@/features/products/details/variantSelectors';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { setSelectedVariants } from '@/features/products/state/slice';
import { selectVariantAttributesMap, type VariantAttribute } from '../choices/attributeValues';

const UNKNOWN: VariantAttribute = { id: '', groupId: '', name: '' };

/** One value of the product on the page, and how it stands after the shopper's choices. */
export function useVariantAttribute(id: string) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const attribute =
    own(useParametricSelector(selectVariantAttributesMap, productId), id) ?? UNKNOWN;
  const marks = useAppSelector((state) =>
    own(own(selectVariantAttributeTable(state, productId), attribute.groupId), id),
  );
  return {
    ...attribute,
    isAvailable: marks?.isAvailable ?? false,
    isSelected: marks?.isSelected ?? false,
    /** Chooses the value, or gives it up. */
    toggle: () => dispatch(setSelectedVariants(attribute, productId)),
  };
}
