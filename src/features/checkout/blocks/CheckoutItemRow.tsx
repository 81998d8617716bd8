/*
 * Draws a pressable row with a title, an optional value and a chevron. It keeps no data of its
 * own: the parent passes the value, the pending state and the error, and hears of presses through
 * onPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { CheckoutSectionError } from './CheckoutSectionError';

interface CheckoutItemRowProps {
  /**
   * Also names the error bar for screen readers, without its first asterisk: "Billing*" becomes
   * "Billing needs your attention".
   */
  title: string;
  /** The current value. Without it, the row shows only the title, in a larger font. */
  text?: string | null;
  /**
   * Swaps the chevron for a loading indicator at once, without the delay that RowEnd has. The row
   * can still be pressed meanwhile.
   */
  isPending?: boolean;
  /**
   * The caller decides when an error is due, as the row doesn't look at the order attempts.
   */
  hasError?: boolean;
  onPress: () => void;
}

/** A value of the checkout that can be changed. */
export function CheckoutItemRow({
  title,
  text,
  isPending,
  hasError,
  onPress,
}: CheckoutItemRowProps) {
  const lines = useLineLimit();
  return (
    <PressableWrapper accessibilityRole="button" onPress={onPress} style={styles.row}>
      <View style={styles.texts}>
        <Text style={text ? styles.label : styles.call}>{title}</Text>
        {text ? (
          <Text numberOfLines={lines} style={styles.text}>
            {text}
          </Text>
        ) : null}
      </View>
      {isPending ? <LoadingIndicator /> : <Icons.Chevron direction="right" />}
      {hasError && <CheckoutSectionError title={title} />}
    </PressableWrapper>
  );
}

/**
 * The error bar is positioned absolutely, so it takes no space among the row's items, and the
 * hidden overflow covers it until it slides in.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    gap: Spacing.X2,
    minHeight: Spacing.X14,
    marginBottom: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X3,
  },
  texts: { flex: 1 },
  label: { ...BodyTextStyles.small, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  call: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
});
