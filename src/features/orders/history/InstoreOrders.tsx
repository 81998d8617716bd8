import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { useRead } from '@/core/store/useRead';
import { getInstoreOrders, paginateInstoreOrders } from '../operations';
import { InstoreAccountOrder } from './InstoreAccountOrder';
import { InstoreOrderBottomBlock } from './InstoreOrderBottomBlock';
import { NoOrders } from './NoOrders';
import { OrderList } from './OrderList';
import {
  selectHasMoreInstoreOrders,
  selectInstorePurchases,
  selectIsPaginatingInstoreOrders,
} from './selectors';

export function InstoreOrders() {
  const dispatch = useAppDispatch();
  const purchases = useAppSelector(selectInstorePurchases);
  const hasMore = useAppSelector(selectHasMoreInstoreOrders);
  const isPaginating = useAppSelector(selectIsPaginatingInstoreOrders);
  const { isKnown } = useRead(getInstoreOrders, undefined);
  const { hasFailed: hasNextPageFailed } = useRead(paginateInstoreOrders, 0);
  if (isKnown && purchases.length === 0) return <NoOrders />;
  return (
    <OrderList
      footer={<InstoreOrderBottomBlock />}
      hasMore={hasMore}
      hasNextPageFailed={hasNextPageFailed}
      isPaginating={isPaginating}
      keyOf={({ transactionId }) => transactionId}
      onNextPage={() => dispatch(paginateInstoreOrders(getState().orders.instorePage + 1))}
      renderRow={(purchase) => <InstoreAccountOrder purchase={purchase} />}
      rows={purchases}
    />
  );
}
