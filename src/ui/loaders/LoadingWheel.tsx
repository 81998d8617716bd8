/*
 * Plays a looping wheel animation in a single color, with an optional label after it. The color is
 * applied to the layers by name, and the height is derived from the width.
 */
import { StyleSheet, Text } from 'react-native';
import { Animation } from '@/platform/Animation';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import wheel from './wheel.animation.json';

interface LoadingWheelProps {
  color?: string;
  label?: string;
  width?: number;
}

/** The wheel and its label have no container of their own: the parent lays them out. */
export function LoadingWheel({
  color = Colors.BRAND_PRIMARY,
  label,
  width = 120,
}: LoadingWheelProps) {
  // Gives every layer of the animation the same color, keyed by the layer's name `nm`. Reading the
  // names from the file keeps this working when layers are added or renamed.
  const colors = Object.fromEntries(wheel.layers.map((layer) => [layer.nm, color]));
  // The height keeps the proportions of the animation: one twice as wide as high would be 60 high
  // at the default width of 120.
  return (
    <>
      <Animation
        source={wheel}
        colors={colors}
        isLooping
        style={{ width, height: (width * wheel.h) / wheel.w }}
      />
      {label ? (
        <Text style={LoadingWheelStyles.labelText} maxFontSizeMultiplier={1.5}>
          {label}
        </Text>
      ) : null}
    </>
  );
}

/**
 * The label keeps its own color: the `color` prop reaches only the wheel.
 */
const LoadingWheelStyles = StyleSheet.create({
  labelText: {
    marginTop: Spacing.X2,
    fontFamily: FONT_FAMILY.ROBOTO_CONDENSED.BOLD,
    fontSize: 18,
    color: Colors.BRAND_PRIMARY,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
