import { useParametricSelector } from '@/core/store/hooks';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { imageUriCheck } from '@/features/products/details/images';
import { firstText, variantOfSku } from '@/features/products/record/attributes';
import type { ProductModel } from '@/features/products/record/models';
import { AccountOrderProduct } from '../../rows/AccountOrderProduct';
import type { ReturnItem } from '../models';
import { exchangeKeyOf } from './exchangedProduct';

/** What was chosen of a product, a line each. */
function attributesOf(product: ProductModel, sku: string) {
  const variant = variantOfSku(product, sku);
  return product.variationAttributes.flatMap(({ id, name }) => {
    const value = firstText(variant?.newAttributes, id);
    return value ? [{ label: parseAttributeGroupName(name), value }] : [];
  });
}

interface ExchangedProductDetailsRowProps {
  product: ReturnItem;
  /** What is sent for it. */
  newSku: string;
  price?: number;
}

/** What is sent for a returned item. Who gets the same again may see it before it is loaded. */
export function ExchangedProductDetailsRow({
  product: item,
  newSku,
  price,
}: ExchangedProductDetailsRowProps) {
  const product = useParametricSelector(selectProduct, exchangeKeyOf(item));
  const variant = variantOfSku(product, newSku) ?? product?.variants[0];
  return (
    <AccountOrderProduct
      imageUrl={imageUriCheck(variant?.images?.[0]) || item.imageUrl}
      name={product?.title || item.description}
      price={price}
      quantity={1}
      showBuyAgain={false}
      variantAttributes={product && attributesOf(product, newSku)}
    />
  );
}
