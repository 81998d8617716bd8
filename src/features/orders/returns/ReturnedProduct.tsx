/*
 * Adapts a return item to the row that order lists use, renaming its fields and hiding the button
 * to buy again.
 */
import type { ReactNode } from 'react';
import { AccountOrderProduct } from '../rows/AccountOrderProduct';
import type { ReturnItem } from './models';

interface ReturnedProductProps {
  product: ReturnItem;
  /**
   * Falls back to the quantity bought: of 3 bought pieces, the row shows 3, or 1 if 1 is passed.
   */
  quantity?: number;
  price?: number;
  overrideText?: string;
  selectable?: boolean;
  isSelected?: boolean;
  children?: ReactNode;
}

/** A product that can be returned, or was. */
export const ReturnedProduct = ({
  product: { description, imageUrl, definingAttributes, quantity: bought },
  quantity = bought,
  ...row
}: ReturnedProductProps) => (
  <AccountOrderProduct
    {...row}
    imageUrl={imageUrl}
    name={description}
    quantity={quantity}
    showBuyAgain={false}
    variantAttributes={definingAttributes.map(({ name, value }) => ({ label: name, value }))}
  />
);
