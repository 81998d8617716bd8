import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY, FONT_SIZE } from '@/ui/theme/type';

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
  const diameter = Math.max(18, Math.min(windowWidth, windowHeight) * 0.048);
  return (
    <View>
      <Icons.ShoppingCart color={color} size={size} />
      {Boolean(cartCount) && (
        <View
          style={[styles.badge, { minWidth: diameter, height: diameter, borderRadius: diameter }]}
        >
          <Text allowFontScaling={false} style={[styles.count, { lineHeight: diameter }]}>
            {cartCount}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -6,
    left: 12,
    paddingHorizontal: 4,
    alignItems: 'center',
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  count: {
    color: Colors.WHITE,
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: FONT_SIZE.BODY.XS,
  },
});
