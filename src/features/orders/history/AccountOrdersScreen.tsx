import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { LiveChatFloatingActionButton } from '@/features/account/support/LiveChatFloatingActionButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { LayoutStyles } from '@/ui/theme/spacing';
import { AccountOrderHistoryTabHeader, type OrderHistoryTab } from './AccountOrderHistoryTabHeader';
import { InstoreOrders } from './InstoreOrders';
import { OnlineOrders } from './OnlineOrders';
import { selectIsPendingGetOrders, selectOrdersErrorMessage } from './selectors';

/** Everything that the customer has bought. */
export const AccountOrdersScreen = () => (
  <View style={styles.page}>
    <GlobalHeader textAlign="center" title="Purchase History" titleStyle="secondary" />
    <History />
  </View>
);

function History() {
  const [tab, setTab] = useState<OrderHistoryTab>('online');
  const isPending = useAppSelector(selectIsPendingGetOrders);
  const error = useAppSelector(selectOrdersErrorMessage);
  if (isPending) return <FullScreenActivityIndicator />;
  return (
    <>
      <ErrorBox message={error} />
      <AccountOrderHistoryTabHeader currentTab={tab} setCurrentTab={setTab} />
      <View style={LayoutStyles.fill}>
        {tab === 'online' ? <OnlineOrders /> : <InstoreOrders />}
        <LiveChatFloatingActionButton origin="Account Orders Screen" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
