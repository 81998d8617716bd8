import type { ComponentType, ReactNode } from 'react';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import type { ProductModel } from '@/features/products/record/models';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from './app';
import { drawScreens } from './screens';

/** Draws a block of the product page for this product. The block may open the given screens. */
export function drawBlock(
  product: ProductModel,
  block: ReactNode,
  screens: Record<string, ComponentType> = {},
) {
  const app = testApp();
  const { id } = product;
  app.store.dispatch(getProduct.fulfilled(product, '', { payload: { id } }, {}));
  const { container } = drawScreens(app.store, {
    'Product page': () => <ProductIdContextProvider id={id}>{block}</ProductIdContextProvider>,
    ...screens,
  });
  return { ...app, text: () => container.textContent ?? '' };
}
