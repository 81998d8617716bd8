/*
 * Draws a pressable row with a plus icon and a title in the brand colour. Pressing, disabling and
 * the accessibility role are handed to `PressableWrapper`, and this component adds the layout and
 * the dimming.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { PressableWrapper } from './PressableWrapper';

interface AddRowProps {
  title: string;
  /** Read by screen readers in place of `title`. */
  accessibilityLabel?: string;
  /**
   * Dims the row to 0.6 opacity and is also passed on to the wrapper.
   */
  disabled?: boolean;
  onPress: () => void;
  /**
   * Comes last in the style list, so it can override both the layout and the dimming.
   */
  style?: StyleProp<ViewStyle>;
}

/** A row below a list that adds a new item to it. */
export const AddRow = ({
  title,
  accessibilityLabel = title,
  disabled = false,
  onPress,
  style,
}: AddRowProps) => (
  <PressableWrapper
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[styles.row, disabled && styles.dimmed, style]}
  >
    <Icons.CirclePlus color={Colors.BRAND_PRIMARY} />
    <Text maxFontSizeMultiplier={2} style={styles.title}>
      {title}
    </Text>
  </PressableWrapper>
);

/**
 * The height is a minimum, so enlarged text can make the row taller. `flexShrink` lets a long
 * title wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: Spacing.X14,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X2,
    borderColor: Colors.GRAY_100,
  },
  title: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.BRAND_PRIMARY },
  dimmed: { opacity: 0.6 },
});
