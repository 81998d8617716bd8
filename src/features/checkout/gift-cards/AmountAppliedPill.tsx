/*
 * Shows the applied amount in a pill with an animated check mark. One animated value runs from 0
 * to 1 and drives both the position and the opacity of the check, so they stay in step.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { NATIVE_DRIVER } from '@/ui/theme/springs';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** The amount in dollars that gift cards pay. */
export const AmountAppliedPill = ({ appliedAmount }: { appliedAmount: number }) => (
  <View style={styles.pill}>
    <AmountAppliedCheck />
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      <Text style={styles.amount}>{FormatUtility.toCurrency(appliedAmount)}</Text> applied
    </Text>
  </View>
);

/** Moves up into place when it first appears. */
function AmountAppliedCheck() {
  // The initializer function creates the value once; rerenders with another amount keep it, so the
  // animation doesn't start again.
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(shown, {
      toValue: 1,
      duration: 500,
      easing: Easing.bezier(0.34, 1.56, 0.64, 1),
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [shown]);
  // The easing goes past 1 before it settles, and this range isn't clamped, so the check rises
  // slightly above its place: at 1.1 the offset is -0.5.
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [5, 0] });
  // Fully opaque from the halfway point; at 0.25 the opacity is 0.5. Clamping holds it at 1 during
  // the overshoot.
  const opacity = shown.interpolate({
    inputRange: [0, 0.5],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.check, { opacity, transform: [{ translateY }] }]}>
      <Icons.Check color={Colors.WHITE} size={9} />
    </Animated.View>
  );
}

/**
 * The check's radius is half its width and height, which makes it a circle; change them together.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.X2,
    paddingVertical: Spacing.X1,
    borderRadius: 100,
    backgroundColor: `${Colors.SWATCH_GREEN}26`,
  },
  check: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: Colors.GREEN,
  },
  text: { ...BodyTextStyles.small, flexShrink: 1, color: Colors.TEXT },
  amount: { fontFamily: FONT_FAMILY.ROBOTO.BOLD },
});
