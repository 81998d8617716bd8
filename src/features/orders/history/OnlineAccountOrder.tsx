import { View } from 'react-native';
import { formatToShortestDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { useFeatureFlag } from '@/core/remote-config/flags';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { TextButton } from '@/ui/buttons/TextButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { type OrderSummary, ShipmentSummary } from '../models';
import { selectIsPendingOrdersToReturn } from '../returns/selectors';
import { useMakeReturn } from '../returns/useMakeReturn';
import { hasFailed, statusToShow } from '../status';
import { OrderCard } from './OrderCard';
import { type ShipmentRow, selectIsPendingOrderId } from './selectors';
import { fulfillmentType, picturesOf } from './shipments';

/** One shipment or pickup of an order. Without it, shows only the order's status. */
export function OnlineAccountOrder({ order, shipment }: Omit<ShipmentRow, 'key'>) {
  const { number, dateOrdered, orderTotal } = order;
  const { isPickup, destination, productNames, products, status, canBeReturned } =
    shipment ?? ShipmentSummary();
  const hasReturns = useFeatureFlag('returnsOrExchangesEnabled');
  return (
    <OrderCard
      date={formatToShortestDate(dateOrdered)}
      orderNumber={number}
      pictures={picturesOf(products).map(({ imageUrl }) => ImageUtility.getImage(imageUrl))}
      productNames={productNames}
      reference={`Order #${number}`}
      status={statusToShow(status, hasFailed(order))}
      store={isPickup ? destination : undefined}
      title={shipment && fulfillmentType(shipment)}
      total={FormatUtility.toCurrency(orderTotal)}
      type="online"
    >
      {hasReturns && canBeReturned && <MakeReturn order={order} />}
    </OrderCard>
  );
}

function MakeReturn({ order: { number, email } }: { order: OrderSummary }) {
  const isReading = useParametricSelector(selectIsPendingOrderId, number);
  const isAsking = useAppSelector(selectIsPendingOrdersToReturn);
  const makeReturn = useMakeReturn(number, email);
  return (
    <View>
      <TextButton
        accessibilityLabel={`Make a Return, Order #${number}`}
        disabled={isReading || isAsking}
        onPress={makeReturn}
        renderIcon={isReading ? (color) => <LoadingIndicator color={color} size={16} /> : undefined}
        title="Make a Return"
      />
    </View>
  );
}
