/*
 * Draws a custom item of the cart as a row for both the product list of the checkout and the order
 * preview. The logo takes the place of the picture for route protection and for SVG images; other
 * images are asked for at the size of the row. A price of 0 or none is left out: `!!` makes it
 * false, where a bare 0 would end up as text outside a `Text`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility, isSvg } from '@/core/images/imageSize';
import type { CartCustomItemModel } from '@/features/cart/models';
import { Picture } from '@/platform/Picture';
import { RouteLogo } from '@/ui/icons/RouteLogo';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

/**
 * Used for the logo, the picture and the requested image alike.
 */
const PICTURE_SIZE = 80;

/** An item that isn't a product, such as package protection. */
export const CheckoutCustomItemRow = ({
  customItem: { name, price, imageUrl, isRouteProtection },
}: {
  customItem: CartCustomItemModel;
}) => (
  <View style={styles.row}>
    {isRouteProtection || isSvg(imageUrl) ? (
      <RouteLogo height={PICTURE_SIZE} width={PICTURE_SIZE} />
    ) : (
      <Picture
        source={ImageUtility.getImage(imageUrl, PICTURE_SIZE)}
        style={{ width: PICTURE_SIZE, height: PICTURE_SIZE }}
      />
    )}
    <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    {!!price && (
      <Text maxFontSizeMultiplier={1.5} style={styles.price}>
        {FormatUtility.toCurrency(price)}
      </Text>
    )}
  </View>
);

/**
 * The name takes the free width and so pushes the price to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  name: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT },
  price: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
});
