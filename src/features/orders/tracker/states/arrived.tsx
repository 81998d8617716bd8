/*
 * Covers the shopper's arrival, at the curb or in the store. Both states pair their own
 * instructions with the same panel, which shows the employee the name and order number.
 */
import { Image, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import type { OrderDisplay } from '../../details/selectors';
import type { TrackedOrder } from '../trackedOrder';
import { StatusTexts } from './StatusTexts';

export const ArrivedCurbsideState = ({ order }: TrackedOrder) => (
  <>
    <StatusTexts
      text="Please have your ID available. Feel free to remain in your vehicle or pop the trunk. Show the employee this screen."
      title={'On our way with\nyour order'}
    />
    <PickupOrderDisplay order={order} />
  </>
);

export const ArrivedInStoreState = ({ order }: TrackedOrder) => (
  <>
    <StatusTexts
      text="Come to the customer service center to pick up your order. Please have your ID available."
      title="Welcome to Quorvel"
    />
    <PickupOrderDisplay order={order} />
  </>
);

/** The name and order number, in letters that an employee can read from a distance. */
function PickupOrderDisplay({ order }: { order: OrderDisplay }) {
  const { id, billingAddress, paymentMethods } = order;
  // An order without payment methods, or whose first one has no image, shows the name alone.
  const mark = paymentMethods[0]?.cardTypeImageUrl;
  // The gutters subtracted below are the padding of the block around this panel, so the two have
  // to change together. With 328 left, 10 digits give 328 / 6, about 54.7, while 8 digits would
  // give 68.3 and are capped at 64. The number's font multiplier is 1, because system scaling
  // would make it outgrow the computed width.
  const { width } = useWindowDimensions();
  // Fit the number into one line. A digit is about 0.6 times as wide as its font size.
  const fontSize = Math.min(64, (width - 2 * Spacing.GUTTER_TEXT) / (0.6 * id.length));
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {mark ? <Image resizeMode="contain" source={{ uri: mark }} style={styles.mark} /> : null}
        <Text maxFontSizeMultiplier={1.5} style={styles.name}>
          {billingAddress.fullName}
        </Text>
      </View>
      <Text maxFontSizeMultiplier={1} numberOfLines={1} style={[styles.number, { fontSize }]}>
        {id}
      </Text>
    </View>
  );
}

/**
 * The mark needs a fixed size, as a remote image has none before it loads. A long name shrinks and
 * wraps beside it. The number's line height exceeds the largest font size, 64.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', paddingVertical: 80, backgroundColor: Colors.GRAY_100 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  mark: { width: 52, height: 32 },
  name: { ...HeadingTextStyles.title2, flexShrink: 1, textAlign: 'center' },
  number: { ...HeadingTextStyles.title1, lineHeight: 80 },
});
