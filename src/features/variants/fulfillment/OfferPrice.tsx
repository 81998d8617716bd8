/*
 * Picks the price information to show and hands it to `AlgoliaPriceSummary`, together with the
 * gift card amount from `GiftCardValueContext`.
 */
import type { ProductDetails } from '@/features/products/details/productDetails';
import { selectSelectedVariantPriceInfoObject } from '@/features/products/details/variantSelectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { AlgoliaPriceSummary } from '@/features/products/prices/AlgoliaPriceSummary';
import { useGiftCardValue } from './buying/GiftCardValueContext';

/** The price of the chosen variant, or the product's price range if none is chosen. */
export function OfferPrice({ product }: { product: ProductDetails }) {
  // The `??` below falls back to the product's own price information only if this is null or
  // undefined.
  const variantPrice = useProductIdSelector(selectSelectedVariantPriceInfoObject);
  // Outside a `GiftCardValueContextProvider` this is the context's default of 0.
  const { giftCardValue } = useGiftCardValue();
  return (
    <AlgoliaPriceSummary
      giftCardValue={giftCardValue}
      isEvent={product.isEvent}
      isGiftCard={product.isGiftCard}
      priceInfo={variantPrice ?? product.priceInfo}
    />
  );
}
