/*
 * Draws one value as a box with its label and, while it is selected, a mark. Both flags and the
 * press handler come from the caller, and a press is refused only if the value is neither
 * available nor selected.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY } from '@/ui/theme/type';
import { SelectedMark } from './SelectedMark';

interface VariantAttributeBlockViewProps {
  label: string;
  isAvailable: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/** One value of a group as a box with its name. */
export function VariantAttributeBlockView({
  label,
  isAvailable,
  isSelected,
  onPress,
}: VariantAttributeBlockViewProps) {
  // The two conditional styles set different properties, so their order doesn't matter. A selected
  // value that is unavailable keeps its brand-colored border, but the whole box, with label and
  // mark, is drawn at a quarter of its opacity.
  return (
    <Pressable
      accessibilityLabel={label}
      aria-selected={isSelected}
      // What is chosen can always be given up.
      disabled={!isAvailable && !isSelected}
      onPress={onPress}
      role="button"
      style={[styles.box, isSelected && styles.selected, !isAvailable && styles.unavailable]}
    >
      <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      {isSelected && <SelectedMark />}
    </Pressable>
  );
}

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
  unavailable: { opacity: 0.25 },
  label: { fontFamily: FONT_FAMILY.ROBOTO.REGULAR, fontSize: 18, color: Colors.TEXT },
});
