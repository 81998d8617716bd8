/*
 * Draws a custom item as a card with a logo or picture, a name of at most two lines and a price.
 * The caller sets the size of the picture, and `screen` affects nothing but the look: in the cart,
 * the card gets margins and a large bold price, while the other places share one plain style.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImageUtility } from '@/core/format/imageSize';
import { FormatUtility } from '@/core/format/money';
import type { CartCustomItemModel } from '@/features/cart/models';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { RouteLogo } from '../protection/RouteLogo';
import { isDrawing } from './selectors';

/** Where a card stands. */
export const ScreenType = {
  CART: 'CART',
  CHECKOUT: 'CHECKOUT',
  ORDER_HISTORY: 'ORDER_HISTORY',
  ORDER_CONFIRMATION: 'ORDER_CONFIRMATION',
} as const;
/**
 * The union of the values above under the same name, so `ScreenType` works as an object and as a
 * type. A new entry in the object joins the union by itself.
 */
export type ScreenType = (typeof ScreenType)[keyof typeof ScreenType];

interface CustomItemCardProps {
  /**
   * Asks for just these four fields, so an object without the rest of the cart's model fits as
   * well.
   */
  item: Pick<CartCustomItemModel, 'name' | 'price' | 'imageUrl' | 'isRouteProtection'>;
  /**
   * Sets the height too, so pictures and logos are square.
   */
  imageWidth: number;
  /**
   * Counts as `CHECKOUT` if left out.
   */
  screen?: ScreenType;
}

/** Something that is charged beside the products, such as package protection. */
export function CustomItemCard({
  item: { name, price, imageUrl, isRouteProtection },
  imageWidth,
  screen = ScreenType.CHECKOUT,
}: CustomItemCardProps) {
  const isInCart = screen === ScreenType.CART;
  // React Native ignores the `false` that the style array holds outside the cart. The price is
  // tested with `!!`, since a bare 0 would be drawn as text outside a `Text`; an item that costs 0
  // shows no price.
  return (
    <View style={[styles.card, isInCart && styles.apart]}>
      {isRouteProtection || isDrawing(imageUrl) ? (
        <RouteLogo height={imageWidth} width={imageWidth} />
      ) : (
        <Picture
          source={ImageUtility.getImage(imageUrl, imageWidth)}
          style={{ width: imageWidth, height: imageWidth }}
        />
      )}
      <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {!!price && (
        <Text maxFontSizeMultiplier={1.5} style={isInCart ? styles.cartPrice : styles.price}>
          {FormatUtility.toCurrency(price)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X3 },
  apart: { marginHorizontal: Spacing.GUTTER, marginVertical: Spacing.X4 },
  name: { ...BodyTextStyles.medium, flex: 1, color: Colors.TEXT },
  price: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  cartPrice: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
});
