import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { selectSelectedVariantValue } from '@/features/products/details/variantSelectors';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { selectVariantAttributeGroup } from '../choices/attributeGroups';

/** A group of values of the current product, with the name of the chosen value. */
export function useVariantAttributeGroup(groupId: string) {
  const productId = use(ProductIdContext);
  const group = useParametricSelector(selectVariantAttributeGroup, [productId, groupId]);
  const chosen = useParametricSelector(selectSelectedVariantValue, [productId, groupId]);
  return { ...group, chosen };
}
