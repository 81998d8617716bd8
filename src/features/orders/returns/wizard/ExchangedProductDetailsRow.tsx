import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/core/store/hooks';
import { selectProduct } from '@/features/products/details/chosenVariant';
import type { ProductModel } from '@/features/products/record/models';
import { AccountOrderProduct } from '../../rows/AccountOrderProduct';
import type { ReturnItem } from '../models';
import { exchangeKeyOf } from './exchangedProduct';

/** The chosen values in words: "Size: 10". */
function attributesOf(product: ProductModel, sku: string) {
  const variant = product.variants.find((one) => one.sku === sku);
  return Object.entries(variant?.newAttributes ?? {}).map(([id, values]) => ({
    label: product.variationAttributes.find((attribute) => attribute.id === id)?.name ?? id,
    value: String(values?.[0] ?? ''),
  }));
}

const selectReturnProductDetails = createSelector(
  selectProduct,
  (_: unknown, __: string, sku: string) => sku,
  (product, sku) => {
    if (!product) return null;
    const variant = product.variants.find((one) => one.sku === sku) ?? product.variants[0];
    return {
      imageUrl: variant?.images?.[0] ?? '',
      name: product.title,
      variantAttributes: attributesOf(product, sku),
    };
  },
);

interface ExchangedProductDetailsRowProps {
  product: ReturnItem;
  /** What is sent for it. */
  newSku: string;
  price?: number;
}

export function ExchangedProductDetailsRow({
  product,
  newSku,
  price,
}: ExchangedProductDetailsRowProps) {
  const sent = useAppSelector((state) =>
    selectReturnProductDetails(state, exchangeKeyOf(product), newSku),
  );
  return (
    <AccountOrderProduct
      imageUrl={sent?.imageUrl ?? ''}
      name={sent?.name ?? ''}
      price={price}
      quantity={1}
      showBuyAgain={false}
      variantAttributes={sent?.variantAttributes}
    />
  );
}
