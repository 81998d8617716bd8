import { useEffect, useEffectEvent, useState } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { useRefreshWhenShown } from '@/ui/screens/useRefreshWhenShown';
import { selectIsPendingGetOrders } from '../history/selectors';
import { getOnlineOrders, getOrder } from '../operations';
import { selectOrderDetails } from './selectors';

/**
 * In milliseconds. Short, because a new order gets its shipments soon after the purchase. But the page
 * is usually opened right after the order was loaded, which needn't be repeated.
 */
const MAX_AGE = 10_000;

/**
 * Loads an order that isn't in the store. Waits until the order list has loaded, because it
 * contains the email and ZIP code that the request needs.
 */
export function useOrderFetch(orderNumber: string) {
  const isCustomer = useIsCustomer();
  const isReadingList = useAppSelector(selectIsPendingGetOrders);
  const hasValidOrder = useParametricSelector(selectOrderDetails, orderNumber).id !== '';
  const order = useRead(getOrder, { payload: orderNumber });
  // Only the list tells whether the order has failed, and whether it can be tracked.
  const list = useRead(getOnlineOrders, undefined);

  // If the order failed to load before the page was opened, it is requested again.
  const [isNew, setIsNew] = useState(true);
  if (isNew && order.isPending) setIsNew(false);

  const isUnread = isNew || !(order.isKnown || order.hasFailed);
  const mustRead = isCustomer && !hasValidOrder && isUnread && !order.isPending && !isReadingList;
  const read = useEffectEvent(order.load);
  useEffect(() => {
    if (mustRead) read();
  }, [mustRead]);
  useRefreshWhenShown([order, list], MAX_AGE);

  return {
    hasValidOrder,
    /** Also true if the response contains no order. */
    hasFetchError: !hasValidOrder && !isUnread && !order.isPending,
    tryAgain: order.load,
  };
}
