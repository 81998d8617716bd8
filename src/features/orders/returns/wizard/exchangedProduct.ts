import type { ProductRequest } from '@/features/products/record/operations';
import type { ReturnItem } from '../models';
import { productIdOf } from './flow';

/** The product's name in the state while another variant is chosen. Its own page keeps its choices. */
export const exchangeKeyOf = ({ partNumber }: ReturnItem): string => `exchange ${partNumber}`;

/** Loads what can be given for an item, beginning with the same variant. */
export const exchangeOf = (product: ReturnItem): ProductRequest => ({
  id: productIdOf(product),
  keptAs: exchangeKeyOf(product),
  replacedCost: product.reorderCost ?? 0,
  selectVariantId: true,
  variantId: product.bean ? product.partNumber : undefined,
});
