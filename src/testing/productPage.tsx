import type { ComponentType, ReactNode } from 'react';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import type { ProductModel } from '@/features/products/record/models';
import { getProduct } from '@/features/products/record/operations';
import { testApp } from './app';
import { drawScreens } from './screens';

/**
 * Renders a block of the product page for a product. `screens` are the other screens that it can
 * open.
 */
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
