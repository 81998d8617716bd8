import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import type { LineDetails } from './lineDetails';
import { lineStyles } from './lineStyles';

interface CartProductPriceProps {
  line: LineDetails;
  /** Another quantity is on its way, and with it another price. */
  isPending: boolean;
}

/** What a line costs, and what it would without its discounts. */
export function CartProductPrice({ line, isPending }: CartProductPriceProps) {
  const { price, originalPrice, quantity, unitPrice, unitListPrice, isFreeGiftItem } = line;
  const isFree = price === '$0.00';
  const before = isFree ? unitPrice || unitListPrice : originalPrice && `MSRP ${originalPrice}`;
  return (
    // Keeps its room, so that the lines below don't jump.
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
      {!!before && <Text style={[lineStyles.text, styles.struck]}>{before}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  pending: { opacity: 0 },
  reduced: { color: Colors.BRAND_PRIMARY },
  struck: { textDecorationLine: 'line-through' },
});
