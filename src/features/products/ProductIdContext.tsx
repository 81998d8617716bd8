import { createContext, type ReactNode, use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';

/** The product that a screen or a row shows, for the blocks inside it; "" outside of any. */
export const ProductIdContext = createContext('');

export function ProductIdContextProvider({ id, children }: { id: string; children: ReactNode }) {
  return <ProductIdContext value={id}>{children}</ProductIdContext>;
}

/** The value of a product selector for the product being shown. */
export function useProductIdSelector<Value>(
  selector: (state: RootState, productId: string) => Value,
): Value {
  return useParametricSelector(selector, use(ProductIdContext));
}
