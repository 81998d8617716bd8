/*
 * Draws a rounded button whose colors, font size and side padding come from props. While
 * `isLoading`, it can't be pressed, stays faded as if held down, and shows a spinner in the text's
 * color beside the label.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

interface PillButtonProps {
  text?: string;
  onPress?: () => void;
  isLoading?: boolean;
  backgroundColor?: string;
  textColor?: string;
  /**
   * Also switches the border on: its width is 1 with a color and 0 without one.
   */
  borderColor?: string;
  fontSize?: number;
  paddingHorizontal?: number;
  /**
   * Applied before the values taken from props, so it can't change the background, the border's
   * color or width, the horizontal padding or the opacity.
   */
  style?: StyleProp<ViewStyle>;
}

export function PillButton({
  text,
  onPress,
  isLoading = false,
  backgroundColor = Colors.WHITE,
  textColor = Colors.BLACK,
  borderColor,
  fontSize = 15,
  paddingHorizontal = 17,
  style,
}: PillButtonProps) {
  // An empty string counts as no text too. The whole pill then goes, including its spinner, even
  // while `isLoading`.
  if (!text) return null;
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={isLoading}
      hitSlop={hitSlop(3, 0)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.pill,
        style,
        {
          backgroundColor,
          borderColor,
          borderWidth: borderColor ? 1 : 0,
          paddingHorizontal,
          opacity: pressed || isLoading ? 0.6 : 1,
        },
      ]}
    >
      <Text style={[styles.text, { color: textColor, fontSize }]} maxFontSizeMultiplier={1.25}>
        {text}
      </Text>
      {isLoading && (
        <View style={styles.spinner}>
          <LoadingIndicator color={textColor} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.X1,
    paddingVertical: 11,
    borderRadius: 30,
  },
  // The spinner is taller than the label. A negative margin keeps the pill's height the same.
  spinner: { marginVertical: -4 },
  text: { ...HeadingTextStyles.title7, textAlign: 'center' },
});
