/*
 * Draws a cart item that has a name, a price and a picture, but no controls. It shares LineBody
 * and the row styles with ordinary lines, so both line up in the same columns. The picture is the
 * Route logo for route protection and for any SVG image, and otherwise the image from the item's
 * URL.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility, isSvg } from '@/core/images/imageSize';
import { Picture } from '@/platform/Picture';
import { RouteLogo } from '@/ui/icons/RouteLogo';
import { Colors } from '@/ui/theme/colors';
import type { CartCustomItemModel } from '../models';
import { LineBody } from './LineBody';
import { lineStyles } from './lineStyles';

/** A line that isn't a product, such as package protection. It can't be changed here. */
export function CustomProduct({ item }: { item: CartCustomItemModel }) {
  const { name, imageUrl, isRouteProtection } = item;
  // Formatted once, so that the visible price and the spoken one can't differ.
  const price = FormatUtility.toCurrency(item.price);
  return (
    <View style={lineStyles.row}>
      <LineBody
        picture={
          isRouteProtection || isSvg(imageUrl) ? (
            <View style={styles.logo}>
              <RouteLogo height={12} width={72} />
            </View>
          ) : (
            <Picture
              source={ImageUtility.getImage(imageUrl)}
              style={{ width: '100%', aspectRatio: 1 }}
            />
          )
        }
      >
        <Text style={lineStyles.name}>{name}</Text>
        <Text accessibilityLabel={`Item Subtotal: ${price}`} style={lineStyles.price}>
          {price}
        </Text>
      </LineBody>
    </View>
  );
}

/**
 * The square box gives the flat logo the same shape as a picture.
 */
const styles = StyleSheet.create({
  logo: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.NEUTRAL_LIGHT,
  },
});
