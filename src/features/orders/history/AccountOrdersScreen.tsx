import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { PageHeader } from '@/ui/headers/PageHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Loaded } from '@/ui/screens/Loaded';
import { useParams } from '@/ui/screens/useParams';
import type { OrderType } from '../events';
import { getInstoreOrders, getOnlineOrders } from '../operations';
import { OrderInDoubtBox } from '../placing/OrderInDoubtBox';
import { AccountOrderHistoryTabHeader } from './AccountOrderHistoryTabHeader';
import { InstoreOrders } from './InstoreOrders';
import { OnlineOrders } from './OnlineOrders';
import { ORDERS_FAILURE } from './OrderList';
import { selectHasOrderToReturn, selectIsPendingGetOrders } from './selectors';

declare module '@/core/routeParams' {
  interface RouteParams {
    [AccountStackScreens.PAST_ORDERS]: { showOrdersForReturns?: boolean };
  }
}

export function AccountOrdersScreen() {
  const { showOrdersForReturns = false } = useParams<typeof AccountStackScreens.PAST_ORDERS>();
  return (
    <View style={styles.page}>
      <PageHeader title="Purchase History" />
      <OrderInDoubtBox />
      <History isForReturns={showOrdersForReturns} />
    </View>
  );
}

function History({ isForReturns }: { isForReturns: boolean }) {
  const [tab, setTab] = useState<OrderType>('online');
  const isPending = useAppSelector(selectIsPendingGetOrders);
  const reads = {
    online: useRead(getOnlineOrders, undefined),
    instore: useRead(getInstoreOrders, undefined),
  };
  const hasOrderToReturn = useAppSelector(selectHasOrderToReturn);
  const Orders = tab === 'online' ? OnlineOrders : InstoreOrders;

  function choose(next: OrderType) {
    setTab(next);
    // The setting that turns on in-store orders may have arrived after the first request.
    if (!reads[next].isSettled) reads[next].load();
  }
  if (isPending) return <FullScreenActivityIndicator />;
  return (
    <Loaded failure={ORDERS_FAILURE} isHeld reads={[reads[tab]]}>
      <AccountOrderHistoryTabHeader currentTab={tab} setCurrentTab={choose} />
      <PageWithChat>
        {isForReturns && reads.online.isKnown && !hasOrderToReturn ? (
          <SectionHeader title="No Orders For Returns" />
        ) : (
          <Orders />
        )}
        <LiveChatFloatingActionButton origin="Account Orders Screen" />
      </PageWithChat>
    </Loaded>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
