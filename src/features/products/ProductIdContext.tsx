import { createContext, type ReactNode, use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/state';

/** The id of the product that a screen or row shows, for the components inside it; "" elsewhere. */
export const ProductIdContext = createContext('');

export function ProductIdContextProvider({ id, children }: { id: string; children: ReactNode }) {
  return <ProductIdContext value={id}>{children}</ProductIdContext>;
}

/** Calls a product selector for the product of the current `ProductIdContext`. */
export function useProductIdSelector<Value>(
  selector: (state: RootState, productId: string) => Value,
): Value {
  return useParametricSelector(selector, use(ProductIdContext));
}
