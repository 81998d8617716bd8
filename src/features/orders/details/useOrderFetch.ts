import { useEffect, useState } from 'react';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectIsPendingGetOrders } from '../history/selectors';
import { getOrder } from '../operations';
import { selectOrderDetails, selectOrderFetchError } from './selectors';

/**
 * An order by its number, read unless it is known. The list of orders comes first: it proves the
 * right to see each of them.
 */
export function useOrderFetch(orderNumber: string) {
  const dispatch = useAppDispatch();
  const isCustomer = useIsCustomer();
  const order = useParametricSelector(selectOrderDetails, orderNumber);
  const hasFailed = useParametricSelector(selectOrderFetchError, orderNumber);
  const isReadingList = useAppSelector(selectIsPendingGetOrders);
  const [reading, setReading] = useState<{ orderNumber: string; hasEnded: boolean }>();

  const isKnown = order.id !== '';
  const isAsked = reading?.orderNumber === orderNumber;
  const mustRead = isCustomer && !isKnown && !hasFailed && !isReadingList && !isAsked;
  useEffect(() => {
    if (!mustRead) return;
    setReading({ orderNumber, hasEnded: false });
    dispatch(getOrder({ payload: orderNumber })).then(() =>
      setReading({ orderNumber, hasEnded: true }),
    );
  }, [dispatch, mustRead, orderNumber]);
  // Who signs in next may see it.
  useEffect(() => {
    if (!isCustomer) setReading(undefined);
  }, [isCustomer]);

  return {
    order,
    hasValidOrder: isKnown,
    /** Also when an answer came that holds no order. */
    hasFetchError: !isKnown && (hasFailed || (isAsked && reading.hasEnded)),
  };
}
