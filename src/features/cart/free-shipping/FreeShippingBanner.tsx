import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectFreeShippingMessage } from './selectors';

/**
 * Shows how much more the shopper must spend to get free shipping. The text is on a colored strip,
 * except on the product page.
 */
export function FreeShippingBanner({ isPDP = false }: { isPDP?: boolean }) {
  const message = useAppSelector(selectFreeShippingMessage);
  if (!message) return null;
  return (
    <Text maxFontSizeMultiplier={1.5} style={[styles.message, !isPDP && styles.strip]}>
      {message}
    </Text>
  );
}

const styles = StyleSheet.create({
  message: {
    ...BodyTextStyles.small,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    color: Colors.TEXT,
    textAlign: 'center',
  },
  strip: { padding: Spacing.X2, backgroundColor: Colors.TAN },
});
