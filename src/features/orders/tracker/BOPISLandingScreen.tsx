import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectShouldShowClosingSoonWarning } from '@/features/stores/hours/selectors';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { OUT_OF_STOCK } from '../details/AccountOrderShipment';
import { AlternatePickupMethodBlock } from './blocks/AlternatePickupMethodBlock';
import { OrderTrackerProgressStepper } from './blocks/OrderTrackerProgressStepper';
import { PickUpFromBlock } from './blocks/PickUpFromBlock';
import { ViewOrderDetailsBlock } from './blocks/ViewOrderDetailsBlock';
import { StatusBlock } from './states/StatusBlock';
import { selectTrackedOrder, type TrackedOrder } from './trackedOrder';
import { useOrderPolling } from './useOrderPolling';

/** Accompanies the shopper to an order that waits in a store. */
export function BOPISLandingScreen() {
  const { orderNumber } = useRoute<RouteProp<{ Tracker: { orderNumber: string } }>>().params;
  const { top } = useSafeAreaInsets();
  const paddingBottom = usePaddingBottom();
  const tracked = useParametricSelector(selectTrackedOrder, orderNumber);
  const isPending = useAppSelector(
    ({ orders }) => orders.isPendingPickupStatus || orders.isPendingOrder,
  );
  useOrderPolling(orderNumber, tracked.storeId);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <CloseIconButton accessibilityLabel="close" onPress={useHeaderBack({})} />
        <Text maxFontSizeMultiplier={1.5} numberOfLines={1} role="heading" style={styles.title}>
          {`#${orderNumber}`}
        </Text>
        <View style={styles.counterweight} />
      </View>
      <View style={LayoutStyles.fill}>
        <ScrollView
          contentContainerStyle={{ paddingBottom }}
          showsVerticalScrollIndicator={false}
          style={styles.content}
        >
          <OrderTrackerProgressStepper {...tracked} />
          <Warnings {...tracked} />
          <StatusBlock {...tracked} />
          <PickUpFromBlock {...tracked} />
          <AlternatePickupMethodBlock {...tracked} />
          <ViewOrderDetailsBlock {...tracked} />
        </ScrollView>
        <LoadingIndicatorOverlay showLoading={isPending} />
      </View>
    </View>
  );
}

/** What could make the way a vain one. */
function Warnings({ order, storeId, isStoreOpen }: TrackedOrder) {
  const { message } = useParametricSelector(selectShouldShowClosingSoonWarning, storeId);
  return (
    <>
      {storeId !== '' && (
        <ErrorBox message={isStoreOpen ? message : 'Your store is currently closed.'} />
      )}
      {order.hasOutOfStockItem && <ErrorBox message={OUT_OF_STOCK} />}
    </>
  );
}

const HEADER_SIDE = Spacing.X12;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: Spacing.X14 },
  title: { ...HeadingTextStyles.title5, flex: 1, textAlign: 'center' },
  counterweight: { width: HEADER_SIDE },
  content: { backgroundColor: Colors.GRAY_100 },
});
