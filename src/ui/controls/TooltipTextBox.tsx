/*
 * Draws a text bubble with a triangle that points at its anchor. It is first drawn at a place
 * estimated from the window's width. Its layout then triggers a measurement, which may flip it to
 * another side or shift it sideways, with the triangle shifted to match. The corrections last as
 * long as the component is mounted, so a parent whose anchor moves has to mount it again.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';

export type TooltipPosition = 'top' | 'bottom' | 'right';

/** The side for a bubble that would extend past the top or the bottom of the window. */
const OTHER_SIDE = { top: 'bottom', bottom: 'top', right: 'bottom' } as const;

interface TooltipTextBoxProps {
  text?: string;
  backgroundColor?: string;
  position?: TooltipPosition;
  onPress?: () => void;
  /** Replaces the close icon. */
  closeText?: string;
  /** Centers a bubble that has to move away from the right edge of the window. */
  center?: boolean;
  /** The distance above the anchor. By default the bubble is below it. */
  top?: number;
  /**
   * Moves the whole box, and with it the point that the offsets below count from.
   */
  right?: number;
  /** Makes the close icon invisible. It can still be pressed. */
  hideClose?: boolean;
}

/** The bubble of a tooltip. It overlaps its neighbors and takes no space in the layout. */
export function TooltipTextBox({
  text,
  backgroundColor,
  position,
  onPress,
  closeText,
  center = false,
  top,
  right = 0,
  hideClose = false,
}: TooltipTextBoxProps) {
  const window = useWindowDimensions();
  // A negative offset moves the bubble to the right. A third of the window is half the bubble's
  // width, so above or below the anchor it starts centered on the box's right edge: in a window
  // 390 wide, it is 260 wide and extends 130 past that edge.
  const [rightOffset, setRightOffset] = useState(-window.width / 3);
  // Counted from the left edge of the bubble, so it has to change whenever the bubble moves
  // sideways.
  const [arrowOffset, setArrowOffset] = useState(window.width / 4.5);
  // Never goes back to false, so a bubble that fits on neither side doesn't flip to and fro.
  const [isFlipped, setIsFlipped] = useState(false);
  const bubble = useRef<View>(null);
  const arrow = { left: arrowOffset };
  // Without a `position` there is nothing to flip: the bubble takes the place for `bottom` but has
  // no triangle.
  const side = isFlipped && position ? OTHER_SIDE[position] : position;

  function keepInWindow() {
    bubble.current?.measureInWindow((left, bubbleTop, width, height) => {
      if (bubbleTop < 0 || bubbleTop + height > window.height) setIsFlipped(true);
      if (left + width > window.width) {
        const offset = center ? 70 : -10;
        // The x of the box's right edge. Adding the offset undoes the current shift, so a repeated
        // measurement gives the same anchor.
        const anchor = left + width + rightOffset;
        // How far the bubble would still extend at the new offset. With the anchor at 385 in a
        // window 390 wide, an offset of -10 ends it at 395, so it moves 5 + `Spacing.X2` further
        // left and ends `Spacing.X2` inside the window.
        const tooFar = Math.max(anchor - offset + Spacing.X2 - window.width, 0);
        setRightOffset(offset + tooFar);
        // The bubble moved left by `tooFar`, so the triangle moves right by as much to stay at the
        // anchor.
        setArrowOffset((center ? width / 2 : width / 1.3) + tooFar);
      } else if (left < 0) {
        // A `left` of -20 moves the bubble right by 20 + `Spacing.X2`. The triangle goes back by
        // the same distance, but never closer than `Spacing.X1` to the bubble's left edge.
        setRightOffset(rightOffset + left - Spacing.X2);
        setArrowOffset(Math.max(arrowOffset + left - Spacing.X2, Spacing.X1));
      }
    });
  }

  // A `top` of 0 counts as not given and puts the box 30 down.
  return (
    <View style={[styles.box, { top: top ? -top : 30, right }]}>
      <View
        style={[
          TooltipTextBoxStyles.positionContainer,
          styles[side ?? 'bottom'],
          { right: rightOffset, width: window.width / 1.5 },
        ]}
      >
        {side === 'bottom' && (
          <View
            style={[
              TooltipTextBoxStyles.upwardTriangle,
              arrow,
              { borderBottomColor: backgroundColor },
            ]}
          />
        )}
        <View
          onLayout={keepInWindow}
          ref={bubble}
          style={[TooltipTextBoxStyles.tooltip, { backgroundColor }]}
        >
          <View style={TooltipTextBoxStyles.row}>
            <Text maxFontSizeMultiplier={1.25} style={TooltipTextBoxStyles.text}>
              {text}
            </Text>
            {closeText ? (
              <Pressable accessibilityRole="button" onPress={onPress}>
                <Text style={styles.closeText}>{closeText}</Text>
              </Pressable>
            ) : (
              <Tappable
                accessibilityLabel="Close"
                accessibilityRole="button"
                hitSlop={hitSlop(10)}
                onPress={onPress}
              >
                <Icons.Close
                  color={hideClose ? Colors.TRANSPARENT : Colors.WHITE}
                  size={ICON_SIZES.MD}
                />
              </Tappable>
            )}
          </View>
        </View>
        {(side === 'top' || side === 'right') && (
          <View
            style={[
              TooltipTextBoxStyles.downwardTriangle,
              arrow,
              { borderTopColor: backgroundColor },
            ]}
          />
        )}
      </View>
    </View>
  );
}

/**
 * A view without a size whose side borders are transparent: the one colored border of 8 that the
 * styles add shows as a triangle 24 wide and 8 high.
 */
const triangle = {
  width: 0,
  height: 0,
  borderLeftWidth: 12,
  borderRightWidth: 12,
  borderLeftColor: Colors.TRANSPARENT,
  borderRightColor: Colors.TRANSPARENT,
};

const TooltipTextBoxStyles = StyleSheet.create({
  positionContainer: { position: 'absolute', zIndex: 1000 },
  tooltip: { borderRadius: 4, paddingVertical: Spacing.GUTTER },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 6,
  },
  text: {
    flex: 1,
    marginLeft: 12,
    color: Colors.WHITE,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
  },
  upwardTriangle: { ...triangle, borderBottomWidth: 8 },
  downwardTriangle: { ...triangle, borderTopWidth: 8 },
});

/**
 * These places are relative to the box, which is already 30 down by default. `bottom: 42` thus
 * ends the bubble 42 - 30 = 12 above the anchor's top.
 */
const styles = StyleSheet.create({
  box: { zIndex: 1000 },
  top: { bottom: 42 },
  right: { top: -75, left: 30 },
  bottom: { top: 30 },
  closeText: { ...HeadingTextStyles.title6, color: Colors.WHITE, marginRight: 6 },
});
