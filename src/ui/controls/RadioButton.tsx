/*
 * Draws a radio button that holds no state of its own: the parent passes `isSelected` and changes
 * it in answer to `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';

interface RadioButtonProps {
  isSelected?: boolean;
  /** A selected button then only ignores presses: screen readers must not call it unavailable. */
  isDisabled?: boolean;
  /** Read by screen readers. The parent draws the visible label. */
  label?: string;
  onPress?: () => void;
}

export function RadioButton({
  isSelected = false,
  isDisabled = false,
  label = '',
  onPress,
}: RadioButtonProps) {
  // Only a disabled button that isn't selected turns gray and is passed on as disabled. A
  // disabled, selected one keeps its color and just loses its press handler.
  const isUnavailable = isDisabled && !isSelected;
  return (
    <Tappable
      accessibilityLabel={`${label}, ${isSelected ? 'selected' : 'unselected'}`}
      accessibilityRole="radio"
      aria-checked={isSelected}
      disabled={isUnavailable}
      hitSlop={ICON_HIT_SLOP}
      onPress={isDisabled ? undefined : onPress}
      style={[RadioButtonStyles.circle, isUnavailable && styles.unavailable]}
    >
      {isSelected && <View style={RadioButtonStyles.innerCircle} />}
    </Tappable>
  );
}

/**
 * The border takes 2 of the 16, so the dot of 12 has a gap of 1 on each side.
 */
const RadioButtonStyles = StyleSheet.create({
  circle: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.BRAND_PRIMARY,
    borderRadius: 100,
    borderWidth: 1,
  },
  innerCircle: { width: 12, height: 12, backgroundColor: Colors.BRAND_PRIMARY, borderRadius: 50 },
});

const styles = StyleSheet.create({
  unavailable: { borderColor: Colors.GRAY_300 },
});
