import { useEffect, useState } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectIsPendingGetOrders, selectIsPendingOrderId } from '../history/selectors';
import { getOrder } from '../operations';
import { selectOrderDetails, selectOrderFetchError } from './selectors';

/**
 * Reads an order unless it is known. The list of orders comes first: it proves the right to see each
 * of them.
 */
export function useOrderFetch(orderNumber: string) {
  const dispatch = useAppDispatch();
  const isCustomer = useIsCustomer();
  const hasValidOrder = useParametricSelector(selectOrderDetails, orderNumber).id !== '';
  const hasFailed = useParametricSelector(selectOrderFetchError, orderNumber);
  const isPending = useParametricSelector(selectIsPendingOrderId, orderNumber);
  const isReadingList = useAppSelector(selectIsPendingGetOrders);
  const [reading, setReading] = useState<'running' | 'ended'>();

  const isMissing = !hasValidOrder && !hasFailed && !reading;
  const mustRead = isCustomer && isMissing && !isPending && !isReadingList;
  useEffect(() => {
    if (!mustRead) return;
    setReading('running');
    dispatch(getOrder({ payload: orderNumber })).then((answer) => {
      // An order or a refusal is in the store now, but only for this shopper: the next one asks anew.
      const isKept = getOrder.fulfilled.match(answer) ? answer.payload?.number : answer.payload;
      setReading(isKept ? undefined : 'ended');
    });
  }, [dispatch, mustRead, orderNumber]);

  return {
    hasValidOrder,
    /** Also when an answer came that holds no order. */
    hasFetchError: !hasValidOrder && (hasFailed || reading === 'ended'),
  };
}
