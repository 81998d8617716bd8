/*
 * Draws the bar that sums up the order: up to two pictures, the subtotal, a line such as "3 items
 * • Shipping" and a chevron. All of its content comes from one selector, and it looks the same
 * open or closed except for the chevron. The bar keeps no state of its own: it is told whether the
 * list is open, and a press requests the opposite.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Picture } from '@/platform/Picture';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { Icons } from '@/ui/icons/Icons';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { selectCheckoutProductsBlockData } from './selectors';

interface CheckoutProductsBlockToggleProps {
  /**
   * Belongs to the caller. It picks the request that a press sends, the direction of the chevron
   * and the state that screen readers are told.
   */
  isOpen: boolean;
  requestClose: () => void;
  requestOpen: () => void;
}

/** A summary of the order in one row, which expands the list of products. */
export function CheckoutProductsBlockToggle({
  isOpen,
  requestClose,
  requestOpen,
}: CheckoutProductsBlockToggleProps) {
  // Limits the subtitle, which grows with the delivery methods, up to "4 items • Ship, Same Day,
  // Store Pick-Up & Email".
  const lines = useLineLimit();
  const { images, total, subtitle } = useAppSelector(selectCheckoutProductsBlockData);
  return (
    <PressableWrapper
      accessibilityRole="button"
      aria-expanded={isOpen}
      hitSlop={hitSlop(24, 0)}
      onPress={isOpen ? requestClose : requestOpen}
      style={styles.bar}
    >
      {images.map((uri, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two products can have the same picture
        <Picture key={place} source={{ uri }} style={styles.picture} />
      ))}
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.total}>
          {total}
        </Text>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.subtitle}>
          {subtitle}
        </Text>
      </View>
      <Icons.Chevron direction={isOpen ? 'up' : 'down'} />
    </PressableWrapper>
  );
}

/**
 * The selector asks for pictures of 80 by 80, twice the size they are drawn at here, which keeps
 * them sharp on screens with two pixels per point.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER,
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1 },
  total: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  subtitle: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
});
