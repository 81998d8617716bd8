/*
 * Selects a first delivery method in the store, then draws the options and the cart button, which
 * read the method from there. Products with a price shown only in stores, or without any delivery
 * method, get a store module instead, except that an event without a method shows nothing. The
 * early returns stand below the effect because hooks must run in the same order on each render.
 */
import { use, useLayoutEffect } from 'react';
import { selectToggleStateById } from '@/core/screen/selectors';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { AddToCartTypes } from '@/features/products/addToCartTypes';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { setProductFulfillmentMethod } from '@/features/products/state/slice';
import { ProductFulfillmentOptionBlock } from '../methods/ProductFulfillmentOptionBlock';
import { NotAvailableOnlineModule } from '../store/NotAvailableOnlineModule';
import { PriceInStoreModule } from '../store/PriceInStoreModule';
import { AddToCartButton } from './AddToCartButton';

interface ProductFulfillmentBlockProps {
  product: ProductDetails;
  handleShowBottomSheet: () => void;
}

/**
 * The delivery methods and the "Add to Cart" button. For products that are only sold in stores,
 * shows where to buy them.
 */
export function ProductFulfillmentBlock({
  product,
  handleShowBottomSheet,
}: ProductFulfillmentBlockProps) {
  const dispatch = useAppDispatch();
  const productId = use(ProductIdContext);
  const { canBeShipped, canBePickedUp, isEvent, isAmmo, priceInfo } = product;

  // A layout effect runs before the screen is painted, so the options don't flash without a
  // selection. The chosen variant isn't among the dependencies: choosing another size later
  // doesn't overwrite the method that the shopper picked.
  useLayoutEffect(() => {
    // Read once rather than subscribed to, so a later change of the toggle or variant doesn't run
    // this again.
    const state = getState();
    const prefersPickUp =
      selectToggleStateById(state, 'explore') &&
      canBePickedUp &&
      selectValidSelectedVariantId(state, productId) !== '';
    // A product that can be shipped and picked up starts with `SHIP`, or with `BOPIS` if the
    // toggle is on and a variant is chosen. One that can't be shipped gets `BOPIS` in any case.
    const first = canBeShipped && !prefersPickUp ? AddToCartTypes.SHIP : AddToCartTypes.BOPIS;
    dispatch(setProductFulfillmentMethod(first, productId));
  }, [dispatch, productId, canBeShipped, canBePickedUp]);

  if (priceInfo.seePriceInStore) return <PriceInStoreModule isAmmo={isAmmo} />;
  if (!canBeShipped && !canBePickedUp) return isEvent ? null : <NotAvailableOnlineModule />;
  return (
    <>
      <ProductFulfillmentOptionBlock product={product} />
      <AddToCartButton handleShowBottomSheet={handleShowBottomSheet} product={product} />
    </>
  );
}
