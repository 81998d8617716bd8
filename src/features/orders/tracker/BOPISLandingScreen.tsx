/*
 * Shows the pickup page of one order, from its progress down to a link to its details. The route
 * supplies just the order number. A selector turns it into the tracked order, and that one object
 * feeds the polling, the loading state and the blocks on the page. Without an order, the page
 * falls back to a loading indicator or to an error with a retry.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { OrderTrackerStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { CloseIconButton } from '@/ui/buttons/CloseIconButton';
import { useHeaderBack } from '@/ui/headers/useHeaderBack';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { useParams } from '@/ui/screens/useParams';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { getOrder } from '../operations';
import { AlternatePickupMethodBlock } from './blocks/AlternatePickupMethodBlock';
import { OrderTrackerProgressStepper } from './blocks/OrderTrackerProgressStepper';
import { PickUpFromBlock } from './blocks/PickUpFromBlock';
import { PickupWarnings } from './blocks/PickupWarnings';
import { ViewOrderDetailsBlock } from './blocks/ViewOrderDetailsBlock';
import { StatusBlock } from './states/StatusBlock';
import { selectTrackedOrder } from './trackedOrder';
import { useIsCovered } from './useIsCovered';
import { useOrderPolling } from './useOrderPolling';

/**
 * Registers the parameters of this route by declaration merging, so that useParams can return a
 * typed order number.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [OrderTrackerStackScreens.BOPIS_LANDING]: { orderNumber: string };
  }
}

/** Guides the shopper through picking up an order in a store. */
export function BOPISLandingScreen() {
  const { orderNumber } = useParams<typeof OrderTrackerStackScreens.BOPIS_LANDING>();
  // The page draws its own header, so it has to add the top inset itself to stay clear of the
  // status bar.
  const { top } = useSafeAreaInsets();
  const paddingBottom = usePaddingBottom();
  const tracked = useParametricSelector(selectTrackedOrder, orderNumber);
  // Polling is set up before the page decides what to show, so the hook also runs while the order
  // is missing. A hook inside one of the branches below would break React's rules.
  useOrderPolling(tracked);
  // One flag serves two looks. With an order it puts an overlay on the blocks, which stay mounted
  // underneath, and without one it makes MissingOrder show a full-screen indicator.
  const isCovered = useIsCovered(tracked);

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <CloseIconButton accessibilityLabel="close" onPress={useHeaderBack({})} />
        <Heading level={1} numberOfLines={1} style={styles.title}>
          {`#${orderNumber}`}
        </Heading>
        <View style={styles.counterweight} />
      </View>
      {tracked.order.id === '' ? (
        <MissingOrder isLoading={isCovered} orderNumber={orderNumber} />
      ) : (
        <View style={LayoutStyles.fill}>
          <KeyboardAwareScrollView
            contentContainerStyle={{ paddingBottom }}
            showsVerticalScrollIndicator={false}
            style={styles.content}
          >
            <OrderTrackerProgressStepper {...tracked} />
            <PickupWarnings {...tracked} />
            <StatusBlock {...tracked} />
            <PickUpFromBlock {...tracked} />
            <AlternatePickupMethodBlock {...tracked} />
            <ViewOrderDetailsBlock {...tracked} />
          </KeyboardAwareScrollView>
          <LoadingIndicatorOverlay showLoading={isCovered} />
        </View>
      )}
    </View>
  );
}

/**
 * The number comes from the route, as there is no order to take it from.
 */
interface MissingOrderProps {
  orderNumber: string;
  isLoading: boolean;
}

/**
 * Tells an order that is still loading from one that couldn't be loaded. The retry dispatches the
 * same operation that stores order details, and a success files the order under this number.
 */
function MissingOrder({ orderNumber, isLoading }: MissingOrderProps) {
  const dispatch = useAppDispatch();
  // The indicator comes first, so the error can't flash up while loading is still under way. The
  // dispatch hook has to stay above this return.
  if (isLoading) return <FullScreenActivityIndicator />;
  return (
    <EmptyDataState
      onPress={() => dispatch(getOrder({ payload: orderNumber }))}
      subtitle="Unable to load order details. Please try again."
      title="Error"
    />
  );
}

/**
 * The title fills the space between the close button and an empty view of icon width. That view
 * balances the button, so the centered text sits in the middle of the page and not off to the
 * right.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.X4,
  },
  title: { ...HeadingTextStyles.title5, flex: 1, textAlign: 'center' },
  counterweight: { width: ICON_SIZES.MD },
  content: { backgroundColor: Colors.GRAY_100 },
});
