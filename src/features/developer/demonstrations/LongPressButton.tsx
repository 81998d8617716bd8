/*
 * Draws a button that fills up while it is held and acts when it is full. One animated value,
 * `progress`, drives the fill and also serves as the timer: `hold` runs it to 1, and `release`
 * runs it back to 0. The action is called when the run to 1 finishes, so letting go earlier
 * cancels it. After that the button stays disabled with its final label until `hasError` changes
 * to true.
 */
import { type ReactNode, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { HapticFeedback } from '@/platform/haptics';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { NATIVE_DRIVER } from '@/ui/theme/springs';
import { FONT_FAMILY } from '@/ui/theme/type';

interface LongPressButtonProps {
  defaultLabel: string;
  heldLabel: string;
  completeLabel: string;
  onPressComplete: () => void;
  /** In milliseconds. */
  timeToHold?: number;
  backgroundColor?: string;
  textLabelColor?: string;
  disabled?: boolean;
  /** If true, a press only calls `onInitialPress`. */
  preventPressStart?: boolean;
  onInitialPress?: () => void;
  /**
   * Disables and dims the button and shows `heldLabel`, for example while the action's request is
   * running.
   */
  isLoading?: boolean;
  /**
   * Gets the label's colour, or grey when the button is disabled.
   */
  renderIcon?: (color: string) => ReactNode;
  /** When this becomes true, the button can be used again. */
  hasError?: boolean;
}

/** A button for actions that can't be undone. It must be held down for a while. */
export function LongPressButton({
  defaultLabel,
  heldLabel,
  completeLabel,
  onPressComplete,
  timeToHold = 2000,
  backgroundColor = Colors.BRAND_PRIMARY,
  textLabelColor = Colors.WHITE,
  disabled = false,
  preventPressStart = false,
  onInitialPress,
  isLoading = false,
  renderIcon,
  hasError = false,
}: LongPressButtonProps) {
  // Created once and kept, so that a redraw in the middle of a hold doesn't restart the fill.
  const [progress] = useState(() => new Animated.Value(0));
  const [isHeld, setIsHeld] = useState(false);
  const [isComplete, setIsComplete] = useState(false);
  const [width, setWidth] = useState(0);
  const [hadError, setHadError] = useState(hasError);
  // Compares with the previous value while rendering, so the button is released only when
  // `hasError` changes from false to true. If it simply stays true, a later completion is kept.
  if (hadError !== hasError) {
    setHadError(hasError);
    if (hasError) setIsComplete(false);
  }

  function hold() {
    if (preventPressStart) {
      // No animation starts, so `onPressComplete` can't follow from this press.
      onInitialPress?.();
      return;
    }
    setIsHeld(true);
    Animated.timing(progress, {
      toValue: 1,
      duration: timeToHold,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => {
      // False when `release` has interrupted the run, which is what cancels the action.
      if (!finished) return;
      setIsComplete(true);
      // The button leaves its held look as soon as the time is up, even if the finger is still
      // down.
      setIsHeld(false);
      HapticFeedback.heavy();
      onPressComplete();
    });
  }

  function release() {
    // Starting a new animation on the same value stops the one from `hold`, which then reports
    // that it didn't finish.
    Animated.timing(progress, {
      toValue: 0,
      duration: 100,
      useNativeDriver: NATIVE_DRIVER,
    }).start(({ finished }) => {
      // If the animation was interrupted, the button is being pressed again.
      if (finished) setIsHeld(false);
    });
  }

  const restingLabel = isComplete ? completeLabel : defaultLabel;
  // While held or loading, `heldLabel` wins over the other two, even over the completed one.
  const label = isHeld || isLoading ? heldLabel : restingLabel;
  const labelColor = isHeld ? Colors.BLACK : textLabelColor;
  // Slides the fill in from the left. With a width of 300 it starts at -300 and ends at 0. The
  // easing is fast at first: after half the time `progress` is 0.875, so the fill is already at
  // -37.5.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [-width, 0],
    extrapolate: 'clamp',
  });

  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      disabled={disabled || isComplete || isLoading}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onPressIn={hold}
      onPressOut={release}
      style={[
        styles.button,
        { backgroundColor: isHeld ? Colors.WHITE : backgroundColor, opacity: isLoading ? 0.6 : 1 },
      ]}
    >
      <Animated.View style={[styles.fill, { width, transform: [{ translateX }] }]} />
      {renderIcon && (
        <View style={styles.icon}>{renderIcon(disabled ? Colors.GRAY_300 : labelColor)}</View>
      )}
      <View style={styles.labelArea}>
        <Text maxFontSizeMultiplier={1.5} style={[styles.label, { color: labelColor }]}>
          {label}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Takes the fill, icon and label out of the layout so that they can overlap. The button's height
 * therefore comes from its padding alone, not from the text.
 */
const over = { position: 'absolute', top: 0, bottom: 0, left: 0 } as const;

const styles = StyleSheet.create({
  button: { borderRadius: 4, overflow: 'hidden', padding: Spacing.GUTTER_TEXT },
  fill: { ...over, backgroundColor: Colors.BRAND_PRIMARY, borderRadius: 4 },
  icon: { ...over, justifyContent: 'center', marginHorizontal: Spacing.GUTTER },
  labelArea: { ...over, right: 0, alignItems: 'center', justifyContent: 'center' },
  label: {
    fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD,
    fontSize: 18,
    letterSpacing: 1.05,
    textTransform: 'uppercase',
  },
});
