import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SystemAlert } from '@/platform/alerts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { useIsShown } from '@/ui/screens/useIsShown';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { useProductCount } from './ProductCountContext';

interface QuantityRowProps {
  label: string;
  minimum: number;
  /**
   * Null if there is no limit. If it is less than `minimum`, for example in a store without stock,
   * `minimum` is used.
   */
  maximum: number | null;
  /** Describes the maximum, for example "the available quantity for pickup". */
  maximumName: string;
}

/** Lets the shopper choose a quantity. Adjusts it if the limits change with the variant. */
export function QuantityRow({ label, minimum, maximumName, ...limits }: QuantityRowProps) {
  const [quantity, setQuantity] = useProductCount();
  const maximum = limits.maximum === null ? null : Math.max(limits.maximum, minimum);
  const lastMinimum = useRef(minimum);
  // Don't adjust the quantity while another page is on top, because the shopper wouldn't see the
  // message.
  const isShown = useIsShown();

  useEffect(() => {
    if (!isShown) return;
    const hasNewMinimum = minimum !== lastMinimum.current;
    lastMinimum.current = minimum;
    if (hasNewMinimum || quantity < minimum) {
      setQuantity(minimum);
    } else if (maximum !== null && quantity > maximum) {
      setQuantity(maximum);
      SystemAlert.show(
        `The selected quantity exceeds ${maximumName}. Your quantity has been adjusted to ${maximum}.`,
      );
    }
  }, [isShown, minimum, maximum, maximumName, quantity, setQuantity]);

  function add() {
    if (maximum === null || quantity < maximum) setQuantity(quantity + 1);
    else SystemAlert.show('You have reached the maximum quantity available for this product.');
  }
  const isLeast = quantity <= minimum;

  return (
    <View style={styles.block}>
      <Text maxFontSizeMultiplier={1.5} style={styles.label}>
        {label}
      </Text>
      <View style={styles.row}>
        <IconButton
          label="reduce quantity by one"
          disabled={isLeast}
          onPress={() => setQuantity(quantity - 1)}
          style={isLeast && styles.faint}
        >
          <Icons.Minus />
        </IconButton>
        <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.5} style={styles.quantity}>
          {quantity}
        </Text>
        <IconButton label="increase quantity by one" onPress={add}>
          <Icons.Plus />
        </IconButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.X1 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: Spacing.X4,
    padding: Spacing.X2,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
  },
  faint: { opacity: 0.25 },
  quantity: {
    ...BodyTextStyles.medium,
    minWidth: Spacing.X6,
    color: Colors.TEXT,
    textAlign: 'center',
  },
});
