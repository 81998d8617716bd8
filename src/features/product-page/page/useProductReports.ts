/*
 * Sends the marketing report when the page is mounted, and keeps the current product name in the
 * store in step with the focused screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { selectCarouselImages } from '@/features/products/details/carouselImages';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { setCurrentProductName } from '@/features/products/state/slice';
import { viewedProductEvent } from './events';

/** Reports the viewed product to marketing, and stores its name for error messages. */
export function useProductReports(product: ProductDetails): void {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const { name } = product;
  // An effect event sees the latest product without being a dependency. The pictures are read from
  // the store at that moment, so the component doesn't subscribe to them.
  const report = useEffectEvent(() => {
    const [picture] = selectCarouselImages(getState(), productId);
    viewedProductEvent(product, picture?.uri);
  });
  // The empty list keeps a refreshed product from being reported again.
  useEffect(() => report(), []);
  // Runs again on regained focus, because another product page may have stored its own name
  // meanwhile.
  useFocusEffect(() => {
    dispatch(setCurrentProductName(name));
  });
}
