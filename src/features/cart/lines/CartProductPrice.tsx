import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import type { LineDetails } from './lineDetails';
import { lineStyles } from './lineStyles';

interface CartProductPriceProps {
  line: LineDetails;
  /** Whether the quantity is being changed, and the price with it. */
  isPending: boolean;
}

/** The price of a line, next to its price without discounts. */
export function CartProductPrice({ line, isPending }: CartProductPriceProps) {
  const { price, originalPrice, quantity, unitPrice, unitListPrice, isFreeGiftItem } = line;
  const isFree = price === '$0.00' || (isFreeGiftItem && !price);
  const before = isFree ? unitPrice || unitListPrice : originalPrice && `MSRP ${originalPrice}`;
  return (
    // Stays in the layout while hidden, so that the lines below don't move.
    <View aria-hidden={isPending} style={isPending && styles.pending}>
      {isFree ? (
        <Text style={lineStyles.price}>{isFreeGiftItem ? 'Free Gift With Purchase' : 'Free'}</Text>
      ) : (
        <Text
          accessibilityLabel={`Item Subtotal: ${price}${originalPrice ? `, was ${originalPrice}` : ''}`}
          style={[lineStyles.price, !!originalPrice && styles.reduced]}
        >
          {price}
        </Text>
      )}
      {!isFree && quantity > 1 && !!unitPrice && (
        <Text style={lineStyles.text}>{`${unitPrice}/each`}</Text>
      )}
      {!!before && (
        <Text
          accessibilityLabel={isFree ? `was ${before}` : before}
          style={[lineStyles.text, styles.struck]}
        >
          {before}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pending: { opacity: 0 },
  reduced: { color: Colors.BRAND_PRIMARY },
  struck: { textDecorationLine: 'line-through' },
});
