import { useParametricSelector } from '@/core/store/hooks';
import { parseAttributeGroupName } from '@/core/text/StringUtility';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { imageUriCheck } from '@/features/products/details/images';
import { firstText, variantOfSku } from '@/features/products/record/attributes';
import type { ProductModel } from '@/features/products/record/models';
import { AccountOrderProduct } from '../../rows/AccountOrderProduct';
import type { ReturnItem } from '../models';
import { exchangeKeyOf } from './exchangedProduct';

/** The attributes of a variant, such as its size, as lines of text. */
function attributesOf(product: ProductModel, sku: string) {
  const variant = variantOfSku(product, sku);
  return product.variationAttributes.flatMap(({ id, name }) => {
    const value = firstText(variant?.newAttributes, id);
    return value ? [{ label: parseAttributeGroupName(name), value }] : [];
  });
}

interface ExchangedProductDetailsRowProps {
  product: ReturnItem;
  /** The SKU to send in exchange. */
  newSku: string;
  price?: number;
}

/**
 * The product that is sent in exchange. Uses the returned item's name and picture until it is
 * loaded.
 */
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
