/*
 * Shares one quantity and its setter among the components below a provider, starting at 1.
 */
import { createContext, type ReactNode, use, useState } from 'react';

type ProductCount = [count: number, setCount: (count: number) => void];

/**
 * Without a provider, readers get 1 and a setter that does nothing.
 */
const ProductCountContext = createContext<ProductCount>([1, () => {}]);

/** How many of the product the shopper wants. */
export function ProductCountContextProvider({ children }: { children: ReactNode }) {
  return <ProductCountContext value={useState(1)}>{children}</ProductCountContext>;
}

export const useProductCount = () => use(ProductCountContext);
