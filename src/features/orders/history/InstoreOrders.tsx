import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { paginateInstoreOrders } from '../operations';
import { InstoreAccountOrder } from './InstoreAccountOrder';
import { InstoreOrderBottomBlock } from './InstoreOrderBottomBlock';
import { NoOrders } from './NoOrders';
import { OrderList } from './OrderList';
import {
  selectHasInstoreOrdersFailed,
  selectHasMoreInstoreOrders,
  selectInstorePurchases,
  selectIsPaginatingInstoreOrders,
} from './selectors';

export function InstoreOrders() {
  const dispatch = useAppDispatch();
  const purchases = useAppSelector(selectInstorePurchases);
  const hasMore = useAppSelector(selectHasMoreInstoreOrders);
  const isPaginating = useAppSelector(selectIsPaginatingInstoreOrders);
  const hasFailed = useAppSelector(selectHasInstoreOrdersFailed);
  if (purchases.length === 0 && !hasFailed) return <NoOrders />;
  return (
    <OrderList
      footer={<InstoreOrderBottomBlock />}
      hasMore={hasMore}
      isPaginating={isPaginating}
      keyOf={({ transactionId }) => transactionId}
      onNextPage={() => dispatch(paginateInstoreOrders(getState().orders.instorePage + 1))}
      renderRow={(purchase) => <InstoreAccountOrder purchase={purchase} />}
      rows={purchases}
    />
  );
}
