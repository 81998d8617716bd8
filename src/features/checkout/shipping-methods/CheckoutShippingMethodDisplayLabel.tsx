/*
 * Picks one of three displays for the shopper's shipping, depending on the display state: a
 * same-day line, a request to choose, or the method's name with its price and delivery dates. The
 * state, the method and the dates come from separate selectors, so the method is read with
 * optional chaining throughout.
 */
import { StyleSheet, Text } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectShippingMethodDeliveryDates,
  selectShippingMethodToDisplay,
} from '@/features/cart/shipping/selectors';
import { NO_AMOUNT } from '@/features/cart/totals/selectors';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { shippingMethodName } from './methodName';
import { selectShippingMethodDisplayState } from './selectors';

/** The chosen shipping method, or a request to choose one. */
export function CheckoutShippingMethodDisplayLabel() {
  const displayState = useAppSelector(selectShippingMethodDisplayState);
  const method = useAppSelector(selectShippingMethodToDisplay);
  const deliveryDates = useAppSelector(selectShippingMethodDeliveryDates);
  // Falls back to NO_AMOUNT when formatting gives an empty result, so a price line has text after
  // its colon.
  const price = FormatUtility.toCurrency(method?.price) || NO_AMOUNT;

  if (displayState === 'sameday') {
    return <Text style={styles.text}>Same Day Shipping: {price}</Text>;
  }
  if (displayState === 'unselected') {
    return (
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        Please select a shipping method
      </Text>
    );
  }
  // Both 'selected' and 'none' get here. A price of exactly 0 reads "Free Shipping", while a null
  // price shows the fallback text instead.
  return (
    <>
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, styles.name]}>
        {shippingMethodName(method?.name)}:{' '}
        {method?.price === 0 ? <Text style={styles.free}>Free Shipping</Text> : price}
      </Text>
      {deliveryDates ? (
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          {deliveryDates}
        </Text>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  name: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  free: { color: Colors.GREEN },
});
