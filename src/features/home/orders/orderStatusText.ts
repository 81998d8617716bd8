import { CustomerStatus, type OrderSummary, PickupType } from '@/features/orders/models';
import { OrderStatus } from '@/features/orders/status';
import { Colors } from '@/ui/theme/colors';

/**
 * The text and color for the status of a pickup. If the shopper is on their way, the text says so.
 */
export function orderStatusText(
  { pickupInformation }: OrderSummary,
  status: string = OrderStatus.PROCESSING,
) {
  const { customerStatus, type } = pickupInformation ?? {};
  const isOnTheWay = customerStatus === CustomerStatus.ON_THE_WAY;
  const isAtCurb = customerStatus === CustomerStatus.ARRIVED && type === PickupType.CURBSIDE;
  const isReady = status === OrderStatus.READY_FOR_PICKUP;
  const color = isReady && !isOnTheWay ? Colors.GREEN : Colors.BRAND_PRIMARY;
  if (status === OrderStatus.PROCESSING) return { text: status, color };
  if (isAtCurb) return { text: OrderStatus.ON_OUR_WAY, color };
  return { text: isOnTheWay ? OrderStatus.ON_MY_WAY : status, color };
}
