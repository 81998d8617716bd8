/*
 * Draws a button that looks like plain text, with an optional icon after the title. `Tappable`
 * reports whether it is pressed, and from that the title and the icon get one common color. The
 * press therefore shows twice: in the changed color and in the fading that `Tappable` adds.
 */
import type { ReactNode } from 'react';
import { type Insets, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { Tappable } from './Tappable';

interface TextButtonProps {
  title?: string;
  onPress?: () => void;
  /**
   * Falls back to `title`. A button with only an icon has no title, so it needs this label.
   */
  accessibilityLabel?: string;
  color?: string;
  colorActive?: string;
  disabled?: boolean;
  bold?: boolean;
  underline?: boolean;
  size?: keyof typeof BodyTextStyles;
  /**
   * Only `undefined` selects the default. `null` is passed on as it is.
   */
  hitSlop?: Insets | null;
  renderIcon?: (color: string) => ReactNode;
  /**
   * Styles the title, not the row around it. Color, weight and underline are set after it from the
   * other props, so it can't change those.
   */
  style?: StyleProp<TextStyle>;
}

export function TextButton({
  title,
  onPress,
  accessibilityLabel = title,
  color = Colors.BRAND_PRIMARY,
  colorActive = Colors.BRAND_PRIMARY_DARK,
  disabled = false,
  bold = false,
  underline = false,
  size = 'medium',
  hitSlop = ICON_HIT_SLOP,
  renderIcon,
  style,
}: TextButtonProps) {
  return (
    <Tappable
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      style={styles.row}
    >
      {({ pressed }) => {
        // `disabled` is checked first, so neither `color` nor `colorActive` shows on a disabled
        // button.
        const shownColor = disabled ? Colors.GRAY_300 : pressed ? colorActive : color;
        return (
          <>
            <Text
              style={[
                styles.title,
                BodyTextStyles[size],
                style,
                {
                  color: shownColor,
                  fontWeight: bold ? 'bold' : 'normal',
                  textDecorationLine: underline ? 'underline' : 'none',
                },
              ]}
              maxFontSizeMultiplier={1.5}
            >
              {title}
            </Text>
            {renderIcon && <View style={styles.icon}>{renderIcon(shownColor)}</View>}
          </>
        );
      }}
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  icon: { marginLeft: Spacing.X1 },
});
