/*
 * Turns the orders in doubt from the store into a warning that names them by their totals, as in
 * "orders of A and B" for two of them.
 */
import { FormatUtility } from '@/core/format/money';
import { useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import type { OrderInDoubt } from './ordersInDoubt';
import { selectOrderInDoubt, selectOrdersInDoubt } from './selectors';

function nameOf(doubts: OrderInDoubt[]): string {
  const totals = doubts.map(({ order }) => FormatUtility.toCurrency(order.orderTotal));
  return `${totals.length > 1 ? 'orders' : 'order'} of ${totals.join(' and ')}`;
}

/** Warns that it isn't known yet whether an order was placed. */
export function OrderInDoubtBox() {
  const doubt = useAppSelector(selectOrderInDoubt);
  const order = nameOf(useAppSelector(selectOrdersInDoubt));
  // `ordersAgain` decides between advice to check before paying again and a request to wait for
  // the result.
  const message = doubt?.ordersAgain
    ? `Your ${order} may have gone through already. Please check your email or your orders before you pay again.`
    : `We can’t tell yet whether your ${order} went through. We’re still checking, so please wait before you order again.`;
  // Without a doubt the message is still built, but from a list that may be empty, so the missing
  // doubt is passed on in its place.
  return <ErrorBox message={doubt && message} />;
}
