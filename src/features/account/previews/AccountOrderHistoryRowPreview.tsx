/*
 * Previews one order as a pressable row with its number, status, date, total and a picture. The
 * outer component takes the order from the store and reads the online orders, keeping the row's
 * height free until that read settles. The inner one draws the order and opens it by its number,
 * showing a spinner in place of the arrow while that order is pending.
 */
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '@/core/dates/format';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import {
  selectIsPendingOrderId,
  selectOrderHistoryPreviewOrder,
} from '@/features/orders/history/selectors';
import { useOrderOpener } from '@/features/orders/history/useOrderOpener';
import type { OrderSummary } from '@/features/orders/models';
import { getOnlineOrders } from '@/features/orders/operations';
import { hasFailed, statusToShow } from '@/features/orders/status';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FactLine } from '../FactLine';

/** Enough for the texts and the picture on all common phones. */
const HEIGHT = 136;

/** The customer's newest order. */
export function AccountOrderHistoryRowPreview() {
  const order = useAppSelector(selectOrderHistoryPreviewOrder);
  const orders = useRead(getOnlineOrders, undefined);
  useRefreshWhenShown([orders]);
  // `awaited` is 136 while the read is unsettled and false afterwards. If the read settles without
  // an order, there is no row to draw.
  return (
    <KeptRoom awaited={!orders.isSettled && HEIGHT}>
      {order && <OrderPreview order={order} />}
    </KeptRoom>
  );
}

function OrderPreview({ order }: { order: OrderSummary }) {
  const { number, dateOrdered, orderTotal, shipmentSummaries } = order;
  const openOrder = useOrderOpener('online');
  // Asks about this order's number, so the row is disabled and shows its spinner for this order
  // and not for another one that is being opened.
  const isPending = useParametricSelector(selectIsPendingOrderId, number);
  // Status and picture come from the first shipment alone. With no shipments this is undefined,
  // which the `?.` below passes on as an undefined status and picture.
  const [shipment] = shipmentSummaries;
  // Skips products without an image address: with '' on the first product and 'b.jpg' on the
  // second, the result is 'b.jpg'.
  const picture = shipment?.products.find(({ imageUrl }) => imageUrl)?.imageUrl;
  return (
    <Tappable
      accessibilityRole="button"
      disabled={isPending}
      onPress={() => openOrder(number)}
      style={styles.row}
    >
      <View style={styles.texts}>
        <FactLine label={`#${number}`} />
        <FactLine label="Status:" value={statusToShow(shipment?.status, hasFailed(order))} />
        <FactLine label="Ordered:" value={getFormattedDate(dateOrdered, 'MM/DD/YY')} />
        <FactLine value={FormatUtility.toCurrency(orderTotal)} />
      </View>
      <Picture source={ImageUtility.getImage(picture)} style={styles.picture} />
      {isPending ? (
        <LoadingIndicator />
      ) : (
        <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
      )}
    </Tappable>
  );
}

/**
 * `minHeight` uses the same constant as the kept room, so the content below doesn't jump when a
 * row of that height arrives. Larger text can still make the row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: HEIGHT,
    paddingLeft: Spacing.GUTTER_TEXT,
    paddingRight: Spacing.X4,
    paddingVertical: Spacing.X3,
  },
  texts: { flex: 1 },
  /** Two sevenths of the row's width. */
  picture: { width: '28.6%', aspectRatio: 1 },
});
