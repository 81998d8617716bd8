/*
 * Holds the quantity in state above the row that edits it, so it survives that row unmounting.
 */
import { createContext, type ReactNode, use, useState } from 'react';

type ProductCount = [count: number, setCount: (count: number) => void];

/**
 * Without a provider, the count stays 1 and setting it does nothing.
 */
const ProductCountContext = createContext<ProductCount>([1, () => {}]);

/** Provides the quantity that the shopper has chosen. */
export function ProductCountContextProvider({ children }: { children: ReactNode }) {
  return <ProductCountContext value={useState(1)}>{children}</ProductCountContext>;
}

export const useProductCount = () => use(ProductCountContext);
