import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { setCurrentProductName } from '@/features/products/state/slice';
import { viewedProductEvent } from './events';

/** Tells others which product the shopper is looking at. */
export function useProductReports(product: ProductDetails): void {
  const dispatch = useAppDispatch();
  const { name } = product;
  const report = useEffectEvent(() => viewedProductEvent(product));
  useEffect(() => report(), []);
  useFocusEffect(() => {
    dispatch(setCurrentProductName(name));
  });
}
