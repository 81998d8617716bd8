/*
 * Draws one value as a bordered box with its label, and a mark while it is selected. It keeps no
 * state: the caller passes both flags and the press handler, and the flags alone decide the
 * border, the text style and whether a press gets through.
 */
import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { SelectedMark } from '@/ui/controls/SelectedMark';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY } from '@/ui/theme/type';

interface VariantAttributeBlockViewProps {
  label: string;
  isAvailable: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/** A value as a labeled box. */
export function VariantAttributeBlockView({
  label,
  isAvailable,
  isSelected,
  onPress,
}: VariantAttributeBlockViewProps) {
  // Later entries of the style array win. A value that is both unavailable and selected therefore
  // gets the BRAND_PRIMARY border, not GRAY_100, while its label stays gray and struck through.
  return (
    <Pressable
      accessibilityLabel={label}
      aria-selected={isSelected}
      // A selected value can always be deselected.
      disabled={!isAvailable && !isSelected}
      onPress={onPress}
      role="button"
      style={[styles.box, !isAvailable && styles.unavailable, isSelected && styles.selected]}
    >
      <Text
        maxFontSizeMultiplier={1.5}
        numberOfLines={1}
        style={[styles.label, !isAvailable && styles.soldOut]}
      >
        {label}
      </Text>
      {isSelected && <SelectedMark />}
    </Pressable>
  );
}

/**
 * The border is 2 wide in every state, so selecting a value changes its color but not its size.
 */
const styles = StyleSheet.create({
  box: {
    height: 52,
    minWidth: 52,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderColor: Colors.NEUTRAL_DARKER,
    borderRadius: 4,
    borderWidth: 2,
  },
  selected: { borderColor: Colors.BRAND_PRIMARY },
  unavailable: { borderColor: Colors.GRAY_100 },
  label: { fontFamily: FONT_FAMILY.ROBOTO.REGULAR, fontSize: 18, color: Colors.TEXT },
  soldOut: { color: Colors.GRAY_500, textDecorationLine: 'line-through' },
});
