import { View } from 'react-native';
import { formatToShortestDate } from '@/core/format/dates';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useParametricSelector } from '@/core/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import type { ShipmentSummary } from '../models';
import { useMakeReturn } from '../returns/useMakeReturn';
import { OrderCard } from './OrderCard';
import { OrderStatusText } from './OrderStatusText';
import { picturesOf } from './pictures';
import { type ShipmentRow, selectIsPendingOrderId } from './selectors';
import { useOrderOpener } from './useOrderOpener';

function fulfillmentType({ isPickup, isSameDayDelivery }: ShipmentSummary): string {
  if (isPickup) return 'Store Pick Up';
  return isSameDayDelivery ? 'Same Day Delivery' : 'Shipping To You';
}

/** What travels together of an order. */
export function OnlineAccountOrder({ order, shipment }: Omit<ShipmentRow, 'key'>) {
  const { number, email, dateOrdered } = order;
  const { isPickup, destination, status, products, canBeReturned } = shipment;
  const isPending = useParametricSelector(selectIsPendingOrderId, number);
  const hasReturns = useFeatureFlag('returnsOrExchangesEnabled');
  const makeReturn = useMakeReturn(number, email);
  const openOrder = useOrderOpener();
  return (
    <OrderCard
      date={formatToShortestDate(dateOrdered)}
      isPending={isPending}
      onPress={() => openOrder(number)}
      orderNumber={number}
      pictures={picturesOf(products)}
      reference={`Order #${number}`}
      status={<OrderStatusText status={status} />}
      store={isPickup ? destination : undefined}
      title={fulfillmentType(shipment)}
    >
      {hasReturns && canBeReturned && (
        <View>
          <TextButton
            disabled={isPending}
            onPress={makeReturn}
            renderIcon={
              isPending ? (color) => <LoadingIndicator color={color} size={16} /> : undefined
            }
            title="Make a Return"
          />
        </View>
      )}
    </OrderCard>
  );
}
