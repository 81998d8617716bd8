import { useEffect, useEffectEvent, useState } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { selectIsPendingGetOrders } from '../history/selectors';
import { getOrder } from '../operations';
import { selectOrderDetails } from './selectors';

/**
 * Reads an order that isn't in the store. The list of orders comes first: it proves the shopper's
 * right to see each of them.
 */
export function useOrderFetch(orderNumber: string) {
  const isCustomer = useIsCustomer();
  const isReadingList = useAppSelector(selectIsPendingGetOrders);
  const hasValidOrder = useParametricSelector(selectOrderDetails, orderNumber).id !== '';
  const order = useRead(getOrder, { payload: orderNumber });

  // An order that failed before the page was opened is asked for again.
  const [isNew, setIsNew] = useState(true);
  if (isNew && order.isPending) setIsNew(false);

  const isUnread = isNew || !(order.isKnown || order.hasFailed);
  const mustRead = isCustomer && !hasValidOrder && isUnread && !order.isPending && !isReadingList;
  const read = useEffectEvent(order.ask);
  useEffect(() => {
    if (mustRead) read();
  }, [mustRead]);

  return {
    hasValidOrder,
    /** Also when the answer holds no order. */
    hasFetchError: !hasValidOrder && !isUnread && !order.isPending,
    tryAgain: order.ask,
  };
}
