import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { ContactUsScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/store';
import { useRead } from '@/core/store/useRead';
import { TextButton } from '@/ui/buttons/TextButton';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { getOnlineOrders, paginateOnlineOrders } from '../operations';
import { NoOrders } from './NoOrders';
import { OnlineAccountOrder } from './OnlineAccountOrder';
import { OrderList } from './OrderList';
import {
  selectHasMoreOnlineOrders,
  selectIsPaginatingOnlineOrders,
  selectOnlineOrderRows,
} from './selectors';

/** Orders from the app and the web site, with a card for each shipment. */
export function OnlineOrders() {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(selectOnlineOrderRows);
  const hasMore = useAppSelector(selectHasMoreOnlineOrders);
  const isPaginating = useAppSelector(selectIsPaginatingOnlineOrders);
  const { isKnown } = useRead(getOnlineOrders, undefined);
  const { hasFailed: hasNextPageFailed } = useRead(paginateOnlineOrders, 0);
  if (isKnown && rows.length === 0) return <NoOrders />;
  return (
    <OrderList
      footer={<CannotFind />}
      hasMore={hasMore}
      hasNextPageFailed={hasNextPageFailed}
      isPaginating={isPaginating}
      keyOf={({ key }) => key}
      onNextPage={() => dispatch(paginateOnlineOrders(getState().orders.onlinePage + 1))}
      renderRow={({ order, shipment }) => <OnlineAccountOrder order={order} shipment={shipment} />}
      rows={rows}
    />
  );
}

function CannotFind() {
  const navigation = useNavigation();
  const openSupport = () =>
    navigation.navigate(RootStackScreens.CONTACT_US, {
      screen: ContactUsScreens.CUSTOMER_SUPPORT_OPTIONS,
    });
  return (
    <View style={styles.footer}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Can't find your order?
      </Text>
      <TextButton onPress={openSupport} title="Contact Us" underline />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: Spacing.X1, padding: Spacing.X6 },
  text: BodyTextStyles.medium,
});
