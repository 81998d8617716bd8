/*
 * Lists the products of the placed order below a heading with their count, the custom ones last.
 */
import { useAppSelector } from '@/core/store/hooks';
import { countOf } from '@/core/text/countOf';
import { selectOrderConfirmation } from '@/features/orders/placing/selectors';
import { AccountOrderCustomProduct } from '@/features/orders/rows/AccountOrderCustomProduct';
import { AccountOrderProduct } from '@/features/orders/rows/AccountOrderProduct';
import { PageDivider } from '@/ui/headers/PageDivider';

/** The products of the order. */
export function CartConfirmationProducts() {
  const { items, customItems } = useAppSelector(selectOrderConfirmation);
  // Counts lines and not pieces: two items and one custom item give 3, whatever their quantities.
  const count = items.length + customItems.length;
  // showBuyAgain comes after the spread item, so it wins over a field of the same name.
  return (
    <>
      <PageDivider title={countOf(count, 'item')} />
      {items.map((item, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines can have the same product
        <AccountOrderProduct {...item} key={position} showBuyAgain={false} showPerItemString />
      ))}
      {customItems.map((item) => (
        <AccountOrderCustomProduct {...item} key={item.name} />
      ))}
    </>
  );
}
