/*
 * Shows the placed order held in the store: thanks and order number first, then products, pickup
 * stores, addresses and prices once the order has items. Products and pickup stores are drawn
 * without props, while the other parts receive their piece of `order` from here. The shopper
 * leaves through `close`, which goes to the Explore tab and may then ask for a review.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShouldShowReviewPrompt } from '@/features/feedback/store-review/selectors';
import { displayReviewPrompt } from '@/features/feedback/store-review/slice';
import { selectOrderConfirmation } from '@/features/orders/placing/selectors';
import { AccountOrderSummary } from '@/features/orders/rows/AccountOrderSummary';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { returnTo } from '@/ui/screens/navigation';
import { useBackPrevention } from '@/ui/screens/useBackPrevention';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { Prop65CalloutText } from '../prop65/Prop65CalloutText';
import { CartConfirmationProducts } from './CartConfirmationProducts';
import { OrderConfirmationPriceSummary } from './OrderConfirmationPriceSummary';
import { PickupStores } from './PickupStores';

/** Thanks the shopper and shows the order. */
export function OrderConfirmationScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Its `items` and `number` are read below without a check, so the selector has to return an
  // object with an `items` array even while the payment is pending.
  const order = useAppSelector(selectOrderConfirmation);
  // Read while drawing, so `close` acts on the value from the latest render and not on a fresh
  // look at the store.
  const asksForReview = useAppSelector(selectShouldShowReviewPrompt);
  // The order is placed, so there is no way back to the checkout.
  useBackPrevention();

  // Replaces the header's own back action. The navigation comes first and happens either way; only
  // the review prompt depends on the selector.
  function close() {
    const explore = { screen: BottomTabs.EXPLORE };
    // The target is nested: the main stack at the root, the home screen inside it, and the Explore
    // tab inside that.
    returnTo(navigation, RootStackScreens.MAIN, { screen: MainStackScreens.HOME, params: explore });
    if (!asksForReview) return;
    // Handed over and not called here, so the feedback screen opens only if the receiver runs the
    // callback.
    const actionCallback = () => navigation.navigate(RootStackScreens.APP_FEEDBACK);
    dispatch(displayReviewPrompt({ actionCallback }));
  }
  // The order number is tested with a ternary because `&&` would leave an empty string directly
  // inside a View, which React Native rejects. The test on the item count compares with 0 for a
  // similar reason: it yields false and not the number 0.
  return (
    <>
      <GlobalHeader
        backIconVariant="close"
        onGoBackFunction={close}
        overrideBackFunction
        textAlign="center"
        title="Order Confirmation"
      />
      <ScrollView>
        <View style={styles.thanks}>
          <Heading style={styles.title}>{'Thank you for\nyour order'}</Heading>
          {order.number ? (
            <Text maxFontSizeMultiplier={1.5} selectable style={styles.text}>
              Order #{order.number}
            </Text>
          ) : null}
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            We’ll send you an email confirmation and you’ll get updates on your order as soon as
            it’s ready.
          </Text>
        </View>
        {/* While the payment is pending, the order's details aren't known yet. */}
        {order.items.length > 0 && (
          <>
            <CartConfirmationProducts />
            <PickupStores />
            <AccountOrderSummary
              billingAddress={order.billingAddress}
              hasShipment={order.hasShipment}
              paymentMethods={order.paymentMethods}
              registryShippedTo={order.shippedToRegistrant}
              shippingAddress={order.shippingAddress}
            />
            <OrderConfirmationPriceSummary
              discounts={order.discounts}
              hasShipping={order.hasShipment}
              prices={order.prices}
            />
            <Prop65CalloutText shippingAddress={order.shippingAddress} />
          </>
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  thanks: { alignItems: 'center', gap: Spacing.X3, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title2, color: Colors.TEXT, textAlign: 'center' },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700, textAlign: 'center' },
});
