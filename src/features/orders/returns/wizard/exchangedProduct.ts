import type { ProductRequest } from '@/features/products/record/operations';
import type { ReturnItem } from '../models';
import { productIdOf } from './flow';

/**
 * The key under which the store holds the product while the shopper chooses another variant. The
 * product page uses a different key, so its selection doesn't change.
 */
export const exchangeKeyOf = ({ partNumber }: ReturnItem): string => `exchange ${partNumber}`;

/**
 * The request that loads the product to exchange an item. The variant that was bought is selected
 * at first.
 */
export const exchangeOf = (product: ReturnItem): ProductRequest => ({
  id: productIdOf(product),
  keptAs: exchangeKeyOf(product),
  replacedCost: product.reorderCost ?? 0,
  selectVariantId: true,
  variantId: product.bean ? product.partNumber : undefined,
});
