import { StyleSheet } from 'react-native';

export const Spacing = {
  X1: 4,
  X2: 8,
  X3: 12,
  X4: 16,
  X5: 20,
  X6: 24,
  X8: 32,
  X9: 36,
  X10: 40,
  X11: 44,
  X12: 48,
  X14: 56,
  X17: 68,
  /** The two usual side margins of a screen. */
  GUTTER: 14,
  GUTTER_TEXT: 24,
};

export const LayoutStyles = StyleSheet.create({
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
});

export const HeaderStyles = StyleSheet.create({
  noBorder: { elevation: 0, shadowOpacity: 0, borderBottomWidth: 0 },
});

/** A margin for touches. Takes its sides like the CSS `margin` shorthand. */
export function hitSlop(top: number, right = top, bottom = top, left = right) {
  return { top, right, bottom, left };
}

export const ICON_HIT_SLOP = hitSlop(12);
export const TEXT_HIT_SLOP = hitSlop(30);
export const LEFT_FACING_HIT_SLOP = hitSlop(18, 0, 18, 12);
export const RIGHT_FACING_HIT_SLOP = hitSlop(18, 12, 18, 0);
