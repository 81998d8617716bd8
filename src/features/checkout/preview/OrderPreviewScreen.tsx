/*
 * Lays out the order for a last look before the payment and watches it for changes meanwhile. The
 * pickup, shipping and gift sections select their own data and draw nothing if there is none, so
 * the screen itself decides only about the billing address. Beside the drawing, a hook compares
 * each new state of the order with the previous one and hands the text of a difference to
 * `tellChange` of the checkout payment.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectBillingAddressDisplayText,
  selectCartEmailAddress,
  selectShippingAddressToDisplay,
} from '@/features/cart/addresses/selectors';
import {
  selectCartRegistrantName,
  selectIsShippingToRegistrant,
} from '@/features/cart/registry/selectors';
import { selectCartCustomItems, selectHasDelivery } from '@/features/cart/selectors';
import {
  selectGiftMessageDetails,
  selectShippingMethodToDisplay,
} from '@/features/cart/shipping/selectors';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { AddressFormatter } from '../addresses/AddressFormatter';
import { useCheckoutPayment } from '../payment/CheckoutPayment';
import { selectPickupAddresses } from '../pick-up/selectors';
import { CheckoutCustomItemRow } from '../products/CheckoutCustomItemRow';
import { CheckoutProductRow } from '../products/CheckoutProductRow';
import { selectCheckoutProductItemIds } from '../products/selectors';
import { Prop65CalloutText } from '../prop65/Prop65CalloutText';
import { RegistryShippingDisplay } from '../ship-to/RegistryShippingDisplay';
import { shippingMethodName } from '../shipping-methods/methodName';
import { CheckoutSummary } from '../summary/CheckoutSummary';
import { CheckoutFooter } from './CheckoutFooter';
import { PreviewBox } from './PreviewBox';
import { changeSince, selectShownOrder } from './shownOrder';

/** Says so if the order changes while the shopper is looking at it, such as after a reload. */
function useChangeNotice(): void {
  // As an effect event, this calls the latest `tellChange` without being a dependency, so a new
  // function from `useCheckoutPayment` doesn't run the comparison again.
  const tellChange = useEffectEvent(useCheckoutPayment().tellChange);
  const order = useAppSelector(selectShownOrder);
  // Starts with the order of the first render, so the first run of the effect compares that order
  // with itself and tells nothing.
  const last = useRef(order);
  useEffect(() => {
    const change = changeSince(last.current, order);
    // Moves on with every new order, so a change is measured against the order just before it. A
    // total that goes from $50 to $60 and later back to $50 is told twice; against the first
    // order, the way back would go unnoticed.
    last.current = order;
    if (change) tellChange(change);
  }, [order]);
}

/** Shows the whole order before the payment. `shownOrder.ts` says which changes of it matter. */
export function OrderPreviewScreen() {
  useChangeNotice();
  // Product rows get an id and select their own line, while custom items are passed on whole.
  const productIds = useAppSelector(selectCheckoutProductItemIds);
  const customItems = useAppSelector(selectCartCustomItems);
  const billing = useAppSelector(selectBillingAddressDisplayText);
  return (
    <SheetBody style={styles.preview}>
      <View style={styles.products}>
        {productIds.map((id) => (
          <CheckoutProductRow cartItemId={id} key={id} />
        ))}
        {customItems.map((item) => (
          <CheckoutCustomItemRow customItem={item} key={item.itemId} />
        ))}
      </View>
      <PickUp />
      <Shipping />
      <GiftMessage />
      {billing ? (
        <PreviewBox title="Billing Address:">
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            {billing}
          </Text>
        </PreviewBox>
      ) : null}
      <CheckoutSummary showTax />
      <Prop65CalloutText />
      <CheckoutFooter />
    </SheetBody>
  );
}

/**
 * Draws one box per address from the selector, so an order without pickup addresses adds nothing
 * to the preview.
 */
const PickUp = () =>
  useAppSelector(selectPickupAddresses).map((address, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two stores can have the same address
    <PreviewBox key={position} title="Store Pick Up:">
      <AddressFormatter address={address} />
    </PreviewBox>
  ));

/**
 * Chooses between a box for the registrant, a box with an address, and nothing. The selectors all
 * run before the first return, because React needs the same hooks in the same order at each
 * render.
 */
function Shipping() {
  const address = useAppSelector(selectShippingAddressToDisplay);
  const email = useAppSelector(selectCartEmailAddress);
  const hasDelivery = useAppSelector(selectHasDelivery);
  const isToRegistrant = useAppSelector(selectIsShippingToRegistrant);
  const registrantName = useAppSelector(selectCartRegistrantName);
  const method = useAppSelector(selectShippingMethodToDisplay);
  // Built once for both boxes below. Without a method, the name helper gets undefined.
  const methodName = (
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.method]}>
      {shippingMethodName(method?.name)}
    </Text>
  );
  // Has to come before the question of the registrant: a cart can be bound for a registry although
  // its only item is picked up at a store. Without this line, such a gift would be announced as
  // shipped.
  if (!hasDelivery) return null;
  // Shows the registrant's name instead of an address. If the name is absent, there is no box at
  // all, rather than a fall through to the shipping address.
  if (isToRegistrant) {
    return registrantName ? (
      <PreviewBox>
        <RegistryShippingDisplay registrantName={registrantName} />
        {methodName}
      </PreviewBox>
    ) : null;
  }
  // The first address line decides: an address that has just a city draws no box, and the shipping
  // method isn't shown then either.
  return address?.address1 ? (
    <PreviewBox title="Shipping Address:">
      <AddressFormatter address={address} email={email} />
      {methodName}
    </PreviewBox>
  ) : null;
}

/**
 * The message decides whether there is a box, so a recipient's email address without a message
 * isn't shown. With a message but no address, the filter drops the empty line.
 */
function GiftMessage() {
  const { message, recipientEmail } = useAppSelector(selectGiftMessageDetails);
  return message ? (
    <PreviewBox title="Gift Message:">
      {[message, recipientEmail].filter(Boolean).map((line) => (
        <Text key={line} maxFontSizeMultiplier={1.5} style={styles.text}>
          {line}
        </Text>
      ))}
    </PreviewBox>
  ) : null;
}

/**
 * `method` follows `text` in the style array of the shipping method, so its colour replaces the
 * grey one.
 */
const styles = StyleSheet.create({
  preview: { paddingHorizontal: Spacing.GUTTER },
  products: { gap: Spacing.X3, paddingVertical: Spacing.X2, backgroundColor: Colors.WHITE },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  method: { marginTop: Spacing.X3, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
});
