/*
 * Shows the open pickup orders of the shopper in a row that snaps from one to the next, and opens
 * the tracker of the one pressed. The outer component requests the orders and selects those to
 * show, the carousel keeps track of the position, and each item looks up its own status. The
 * orders reach the bar through the Redux store and not through the results of the reads.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { own } from '@/core/records/own';
import { OrderTrackerStackScreens, RootStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { orderTrackerOpenEvent } from '@/features/orders/events';
import type { OrderSummary } from '@/features/orders/models';
import {
  selectOrderStatuses,
  selectStickyInProgressOnlineOrders,
} from '@/features/orders/openPickups';
import { getInstoreOrders, getOnlineOrders } from '@/features/orders/operations';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { Tappable } from '@/ui/buttons/Tappable';
import { CarouselPaginationDots } from '@/ui/controls/CarouselPaginationDots';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { orderStatusText } from './orderStatusText';

/** Orders to pick up, one at a time. A press opens the order's tracker. */
export function StickyOrderStatusBar() {
  const orders = useAppSelector(selectStickyInProgressOnlineOrders);
  const online = useRead(getOnlineOrders, undefined);
  const instore = useRead(getInstoreOrders, undefined);
  // The results of the two reads serve here to refresh them when the screen is shown again.
  useRefreshWhenShown([online, instore], 0);
  // Without orders this returns false, which React draws as nothing. The hooks above keep running,
  // so the bar appears as soon as an order comes in.
  return orders.length > 0 && <OrderCarousel orders={orders} />;
}

function OrderCarousel({ orders }: { orders: OrderSummary[] }) {
  // Must equal the width of an item, or the row would stop between two orders. At a width of 400,
  // the third order starts at 800, which is two intervals.
  const { width } = useWindowDimensions();
  // Set by the row when it comes to rest on an order, and used just for the dots.
  const [activeIndex, setActiveIndex] = useState(0);
  return (
    <View style={styles.bar}>
      <SnapRow interval={width} onPlace={setActiveIndex}>
        {orders.map((order) => (
          <OrderItem key={order.number} order={order} />
        ))}
      </SnapRow>
      {orders.length > 1 && (
        <View style={styles.dots}>
          <CarouselPaginationDots
            activeSlide={activeIndex}
            dotColor={Colors.GRAY_350}
            numberOfDots={orders.length}
          />
        </View>
      )}
    </View>
  );
}

function OrderItem({ order }: { order: OrderSummary }) {
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  // An order without a status passes undefined on, and `orderStatusText` then falls back to its
  // default, Processing.
  const status = own(useAppSelector(selectOrderStatuses), order.number);
  const { text, color } = orderStatusText(order, status);

  function openTracker() {
    orderTrackerOpenEvent('homepage');
    navigation.navigate(RootStackScreens.ORDER_TRACKER_MODAL, {
      screen: OrderTrackerStackScreens.BOPIS_LANDING,
      params: { orderNumber: order.number },
    });
  }
  // The label is the same for all orders and hides the texts inside from screen readers. The
  // number and the status are therefore repeated as the value, such as "Order #123, On My Way".
  return (
    <Tappable
      accessibilityLabel="open order tracker"
      accessibilityRole="button"
      aria-valuetext={`Order #${order.number}, ${text}`}
      hitSlop={hitSlop(20, 0)}
      onPress={openTracker}
      style={[styles.item, { width }]}
    >
      <Text maxFontSizeMultiplier={1.25} style={styles.text}>
        Order #{order.number}
      </Text>
      <Text maxFontSizeMultiplier={1.25} style={[styles.text, { color }]}>
        {text}
      </Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingVertical: Spacing.X2,
    backgroundColor: Colors.WHITE,
    borderTopColor: Colors.GRAY_350,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  item: {
    flexDirection: 'row',
    // Large text needs two lines.
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: Spacing.X4,
  },
  text: { ...HeadingTextStyles.title7, color: Colors.GRAY_700 },
  dots: { marginBottom: Spacing.X1 },
});
