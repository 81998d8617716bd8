import { FormatUtility } from '@/core/format/money';
import { SystemAlert } from '@/platform/alerts';
import { endDoubts, ownRefusedOrders } from './ordersInDoubt';

/**
 * Called when the app starts. An order may have been refused while another app was in front, and then
 * the phone ended this one.
 */
export function tellRefusedOrder(): void {
  const refused = ownRefusedOrders();
  const last = refused.at(-1);
  if (!last) return;
  const total = FormatUtility.toCurrency(last.order.orderTotal);
  SystemAlert.show(
    'Order not placed',
    `Your order of ${total} wasn’t placed. You can order again from your cart.`,
  );
  endDoubts(refused);
}
