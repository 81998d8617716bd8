/*
 * Draws one shipping method as a selectable row with its name, delivery dates and price. The row
 * finds out from the store whether it is the chosen one. A press sends the method's key to the
 * cart and closes the surrounding sheet, while the id is used only for comparing.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility, toCents } from '@/core/format/money';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { updateShippingMethod } from '@/features/cart/shipping/operations';
import { selectShippingMethodToDisplay } from '@/features/cart/shipping/selectors';
import { NO_AMOUNT } from '@/features/cart/totals/selectors';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { OptionRow } from '../blocks/OptionRow';
import { spokenDetails } from './methodName';
import type { ShippingMethod } from './models';

interface CheckoutShippingMethodRowProps {
  shippingOption: ShippingMethod;
  requestClose: () => void;
}

export function CheckoutShippingMethodRow({
  shippingOption,
  requestClose,
}: CheckoutShippingMethodRowProps) {
  const dispatch = useAppDispatch();
  const { id, key, name, minDeliveryDate, maxDeliveryDate, price, basePrice } = shippingOption;
  // Comparing inside the selector gives the hook a plain boolean, so a change to the chosen method
  // matters to this row only when its own answer flips.
  const isChosen = useAppSelector((state) => selectShippingMethodToDisplay(state)?.id === id);

  // Needs both dates. If one is the model's default '', the result is '' too: the row then shows a
  // space in place of the dates, and the spoken details leave them out.
  const dates = minDeliveryDate && maxDeliveryDate && `${minDeliveryDate} - ${maxDeliveryDate}`;

  // The update isn't awaited, so the sheet closes at once and the result arrives through the
  // store.
  function choose() {
    dispatch(updateShippingMethod(key));
    requestClose();
  }
  return (
    <OptionRow
      isSelected={isChosen}
      label={`select shipping method of ${name}`}
      onPress={choose}
      value={spokenDetails(price, dates)}
    >
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.75} style={[styles.text, styles.name]}>
          {name}
        </Text>
        <Text maxFontSizeMultiplier={1.75} style={styles.text}>
          Estimated Delivery
        </Text>
        <Text maxFontSizeMultiplier={1.75} style={styles.text}>
          {dates || ' '}
        </Text>
      </View>
      <Price basePrice={basePrice} price={price} />
    </OptionRow>
  );
}

function Price({ price, basePrice }: Pick<ShippingMethod, 'price' | 'basePrice'>) {
  if (price === 0) {
    return (
      <Text maxFontSizeMultiplier={1.75} style={[styles.text, styles.free]}>
        FREE
      </Text>
    );
  }
  // A null on either side means there is nothing to compare. With a base price of 12.99 and a
  // price of 7.99, the 12.99 is struck through above the 7.99. Free methods have returned earlier,
  // so their base price isn't shown.
  const isReduced = basePrice !== null && price !== null && toCents(basePrice) !== toCents(price);
  return (
    <View style={styles.prices}>
      {isReduced && (
        <Text maxFontSizeMultiplier={1.75} style={[styles.text, styles.before]}>
          {FormatUtility.toCurrency(basePrice)}
        </Text>
      )}
      <Text maxFontSizeMultiplier={1.75} style={styles.text}>
        {FormatUtility.toCurrency(price) || NO_AMOUNT}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT },
  name: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  free: { color: Colors.GREEN },
  prices: { alignItems: 'flex-end' },
  before: { color: Colors.GRAY_500, textDecorationLine: 'line-through' },
});
