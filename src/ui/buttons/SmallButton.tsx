/*
 * Draws an outlined button with an uppercase title and an optional icon before it. One color,
 * chosen from `disabled`, is shared by the border, the title and the icon, while pressing changes
 * only the background.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Colors } from '@/ui/theme/colors';
import { hitSlop } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';

interface SmallButtonProps {
  /**
   * Also the label for screen readers, which get it as passed in: the capitals come from the style
   * alone.
   */
  title: string;
  /** Tells this button from others with the same title, for screen readers. */
  'aria-valuetext'?: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Receives the color of the title, so that the icon turns gray together with it when the button
   * is disabled.
   */
  renderIcon?: (color: string) => ReactNode;
}

export function SmallButton({
  title,
  onPress,
  disabled = false,
  renderIcon,
  'aria-valuetext': value,
}: SmallButtonProps) {
  const color = disabled ? Colors.GRAY_300 : Colors.BRAND_PRIMARY;
  return (
    <Pressable
      accessibilityLabel={title}
      accessibilityRole="button"
      aria-valuetext={value}
      disabled={disabled}
      hitSlop={hitSlop(5, 0)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { borderColor: color, backgroundColor: pressed ? Colors.GRAY_100 : Colors.WHITE },
      ]}
    >
      {renderIcon && <View style={styles.icon}>{renderIcon(color)}</View>}
      <Text style={[styles.title, { color }]} maxFontSizeMultiplier={2}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * The height is a minimum, so that a long title can wrap: two lines of 24 and the borders need 50,
 * more than 34.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 34,
    borderRadius: 4,
    borderWidth: 1,
  },
  icon: { marginRight: 6 },
  title: {
    flexShrink: 1,
    fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD,
    fontSize: 14,
    lineHeight: 24,
    letterSpacing: 1.05,
    textTransform: 'uppercase',
  },
});
