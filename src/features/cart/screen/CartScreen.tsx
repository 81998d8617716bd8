/*
 * Builds the cart tab from top to bottom: header, notices, the scrolling cart, and the checkout
 * bar, with a loading overlay over them. The screen owns the ref to the scroll view and hands out
 * two ways to move it: the gift card block gets the jump to the top, the checkout bar the scroll
 * to the end. Notices and the bar stay outside the scroll view, so they remain visible while the
 * lines move.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UIMessages } from '@/core/constants/messages';
import { FeatureFlag, useFeatureFlag } from '@/core/remote-config/flags';
import { selectCartScreenDisabled } from '@/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { getSettings } from '@/features/content/settings/operations';
import { OrderInDoubtBox } from '@/features/orders/placing/OrderInDoubtBox';
import { selectIsPendingSearchResults } from '@/features/search/state/selectors';
import { LiveChatFloatingActionButton } from '@/features/support/LiveChatFloatingActionButton';
import { PageWithChat } from '@/features/support/PageWithChat';
import { PullToRefresh } from '@/platform/scrolling/PullToRefresh';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { ShippingBanner } from '@/ui/screens/ShippingBanner';
import { Colors } from '@/ui/theme/colors';
import { FreeShippingBanner } from '../free-shipping/FreeShippingBanner';
import {
  selectFreeShippingMessage,
  selectShouldShowFreeShippingBanner,
} from '../free-shipping/selectors';
import { getCart } from '../operations';
import {
  selectCartInventoryAlertString,
  selectPreventCheckoutAsEmployee,
} from '../readiness/selectors';
import {
  getCartId,
  selectCartCount,
  selectCartFailureText,
  selectHasCartDetails,
  selectIsPendingAddToCart,
  selectIsPendingCart,
} from '../selectors';
import { CartContent } from './CartContent';
import { CartReset } from './CartReset';
import { CheckoutBar } from './CheckoutBar';
import { NumberBadge } from './NumberBadge';
import { useFreshCart } from './useFreshCart';

/**
 * The height reserved for the free shipping banner, so it should change together with the banner's
 * own height.
 */
const BANNER_HEIGHT = 36;

/** The first page of the cart tab, where checkout begins. */
export function CartScreen() {
  const dispatch = useAppDispatch();
  // A cart that hasn't loaded counts as 0 here, which hides the checkout bar and gives the scroll
  // view the key “empty”.
  const cartCount = useAppSelector(selectCartCount) ?? 0;
  const hasCart = useAppSelector(selectHasCartDetails);
  // CartContent checks this too, but the checkout bar lies outside it and has to be hidden
  // separately.
  const isDisabled = useAppSelector(selectCartScreenDisabled);
  const canShipFree = useAppSelector(selectShouldShowFreeShippingBanner);
  const error = useAppSelector(selectCartFailureText);
  // CheckoutButton disables itself by this same selector; the box on this page tells the shopper
  // why.
  const inventoryAlert = useAppSelector(selectCartInventoryAlertString);
  const isPrevented = useAppSelector(selectPreventCheckoutAsEmployee);
  // Part of the scroll view's key. A change of key mounts the page anew, which also drops state
  // kept inside it, such as the amount chosen in the gift card block. A count going from 1 to 2
  // leaves the key alone, and with it the scroll position.
  const cartId = useAppSelector(getCartId);
  const page = useRef<ScrollView>(null);
  useFreshCart();
  // Tapping the tab while it is already open scrolls the page to its top.
  useScrollToTop(page);

  const scrollToTop = () => page.current?.scrollTo({ y: 0, animated: false });
  const scrollToEnd = () => page.current?.scrollToEnd({ animated: true });
  return (
    <View style={styles.screen}>
      <GlobalHeader
        backEnabled={false}
        secondaryTitle={hasCart && <NumberBadge number={cartCount} />}
        title="Your Cart"
        titleStyle="tertiary"
      />
      <FeatureFlag flagId="shippingBannerEnabledOnCart">
        <ShippingBanner />
      </FeatureFlag>
      <ScrollView
        contentContainerStyle={styles.apart}
        keyboardShouldPersistTaps="handled"
        style={styles.notices}
      >
        <OrderInDoubtBox />
        <CartReset />
        <ErrorBox message={error} />
        <ErrorBox message={inventoryAlert} />
      </ScrollView>
      <View style={styles.body}>
        <PageWithChat>
          <KeyboardAwareScrollView
            contentContainerStyle={styles.content}
            // After an order, the next cart starts at its first product, as does a cart that was empty.
            key={cartCount > 0 ? cartId : 'empty'}
            ref={page}
            refreshControl={
              <PullToRefresh
                color={Colors.BRAND_PRIMARY}
                onRefresh={() => dispatch(getCart())}
                refreshing={false}
              />
            }
          >
            {canShipFree && <FreeShipping />}
            <CartContent scrollToTop={scrollToTop} />
          </KeyboardAwareScrollView>
          <LiveChatFloatingActionButton origin="Cart Screen" />
        </PageWithChat>
      </View>
      {isPrevented && (
        <ScrollView style={styles.notices}>
          <ErrorBox message={UIMessages.EMPLOYEE_CHECKOUT_ERROR} />
        </ScrollView>
      )}
      {cartCount > 0 && !isDisabled && <CheckoutBar showTerms={scrollToEnd} />}
      <CartOverlay />
    </View>
  );
}

/** Its place is kept free while the settings load, because it is above all lines. */
function FreeShipping() {
  const isOn = useFeatureFlag('showFreeShippingBanner');
  const hasMessage = useAppSelector(selectFreeShippingMessage) !== null;
  const { isSettled } = useRead(getSettings, undefined);
  // Gives 36 only while the flag is on and the settings are still loading. Once they have settled
  // it gives false, so without a message no gap is left.
  return (
    <KeptRoom awaited={isOn && !isSettled && BANNER_HEIGHT}>
      {hasMessage && <FreeShippingBanner />}
    </KeptRoom>
  );
}

/** Covers the page while lines are being added or removed, and until the cart has loaded. */
function CartOverlay() {
  // Undefined means not loaded yet; a loaded cart without products has 0. So the first load covers
  // the page, while a refresh of a loaded cart, even an empty one, doesn't.
  const isEmpty = useAppSelector(selectCartCount) === undefined;
  const isLoading = useAppSelector(selectIsPendingCart);
  const isAdding = useAppSelector(selectIsPendingAddToCart);
  // A pending search covers the cart as well.
  const isSearching = useAppSelector(selectIsPendingSearchResults);
  return (
    <LoadingIndicatorOverlay showLoading={isAdding || isSearching || (isLoading && isEmpty)} />
  );
}

/**
 * The body starts at 45% of the height and never shrinks, so in a window 600 high the cart keeps
 * at least 270 and the notices have to give way. Content that grows lets a short page, such as the
 * disabled cart's, fill the view and centre itself.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  // As high as its content. In a low window it scrolls, so that there is room for the cart.
  notices: { flexGrow: 0 },
  apart: { gap: 1 },
  body: { flexBasis: '45%', flexGrow: 1, flexShrink: 0 },
  content: { flexGrow: 1 },
});
