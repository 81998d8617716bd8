/*
 * Renders a minus button, the current quantity and a plus button. It is fully controlled: a tap
 * only reports the new number through onQuantityChange, and the display changes once the parent
 * passes that number back as quantity. The limits work by disabling the buttons, so the component
 * doesn't correct a quantity that is already out of range.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface RegistryQuantityPickerProps {
  /**
   * The value to show, owned by the parent.
   */
  quantity: number;
  /**
   * Receives the complete new quantity, not the difference: a tap on plus at 4 reports 5.
   */
  onQuantityChange: (quantity: number) => void;
  /**
   * Defaults to 1. Pass 0 where none is a valid choice.
   */
  minQuantity?: number;
  /**
   * Without a value there is no upper limit.
   */
  maxQuantity?: number;
  label?: string;
  /** Don't show the label, because it is written above. Screen readers still say it. */
  hidesLabel?: boolean;
}

/** Changes a quantity with two buttons. */
export function RegistryQuantityPicker({
  quantity,
  onQuantityChange,
  minQuantity = 1,
  maxQuantity = Number.POSITIVE_INFINITY,
  label = 'Quantity',
  hidesLabel = false,
}: RegistryQuantityPickerProps) {
  // Uses <= rather than ===, so a quantity below the minimum also disables the minus button. In
  // the same way, a quantity above the maximum disables plus, while minus can still bring it back
  // down.
  const isLeast = quantity <= minQuantity;
  return (
    <View style={styles.picker}>
      {!hidesLabel && (
        <Text maxFontSizeMultiplier={1.5} style={styles.label}>
          {label}
        </Text>
      )}
      <View style={styles.row}>
        <IconButton
          aria-valuetext={hidesLabel ? label : undefined}
          disabled={isLeast}
          label="reduce quantity by one"
          onPress={() => onQuantityChange(quantity - 1)}
          style={[styles.button, isLeast && styles.faint]}
        >
          <Icons.Minus color={Colors.BLACK} size={20} />
        </IconButton>
        <Text accessibilityLiveRegion="polite" maxFontSizeMultiplier={1.5} style={styles.quantity}>
          {quantity}
        </Text>
        <IconButton
          aria-valuetext={hidesLabel ? label : undefined}
          disabled={quantity >= maxQuantity}
          label="increase quantity by one"
          onPress={() => onQuantityChange(quantity + 1)}
          style={styles.button}
        >
          <Icons.Plus color={Colors.BLACK} size={20} />
        </IconButton>
      </View>
    </View>
  );
}

/**
 * The minimum width of the number gives narrow digits the same room, so the plus button shifts
 * less while the quantity changes.
 */
const styles = StyleSheet.create({
  picker: { gap: Spacing.X1 },
  label: { ...BodyTextStyles.small, color: Colors.TEXT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderWidth: 2,
    borderColor: Colors.GRAY_100,
    borderRadius: 4,
  },
  button: { padding: 14 },
  faint: { opacity: 0.2 },
  quantity: { ...BodyTextStyles.medium, minWidth: 18, color: Colors.BLACK, textAlign: 'center' },
});
