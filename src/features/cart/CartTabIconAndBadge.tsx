import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { FONT_SIZE } from '@/ui/theme/type';

interface CartTabIconAndBadgeProps {
  cartCount?: number;
  color: string;
  size: number;
  windowHeight: number;
  windowWidth: number;
}

/** The cart tab's icon with the number of lines in the cart. */
export function CartTabIconAndBadge({
  cartCount,
  color,
  size,
  windowHeight,
  windowWidth,
}: CartTabIconAndBadgeProps) {
  const pill = {
    borderRadius: windowWidth * 0.03,
    paddingHorizontal: windowWidth * 0.0125,
    paddingVertical: windowHeight * 0.000125,
  };
  return (
    <View>
      <Icons.ShoppingCart color={color} size={size} />
      {Boolean(cartCount) && (
        <View style={styles.corner}>
          <View style={[styles.badge, pill]}>
            <Text allowFontScaling={false} style={styles.count}>
              {cartCount}
            </Text>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Wider than the icon, so that a long number stays on one line. It overlaps the next tab, but
  // lets taps through to it.
  corner: {
    position: 'absolute',
    top: -3,
    right: -9,
    width: 90,
    alignItems: 'flex-end',
    pointerEvents: 'none',
  },
  badge: { backgroundColor: Colors.BRAND_PRIMARY },
  count: { color: Colors.WHITE, fontSize: FONT_SIZE.BODY.XS, fontWeight: '600' },
});
