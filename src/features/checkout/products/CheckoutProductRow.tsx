/*
 * Draws one line of the cart from nothing but its id: a square picture, and beside it the name,
 * the details and the notices. The data comes ready to show from a selector, including the words
 * for the delivery method, so the row just turns it into lines of text. It serves both the product
 * list of the checkout and the order preview.
 */
import { StyleSheet, Text, View } from 'react-native';
import { momentAsDay } from '@/core/dates/format';
import { ImageUtility } from '@/core/images/imageSize';
import { useSelectorFactory } from '@/core/store/hooks';
import { Picture } from '@/platform/Picture';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { createSelectCheckoutProductRowData } from './selectors';

const PICTURE_WIDTH = 80;

/** A product of the order, with notices such as "Out of Stock". */
export function CheckoutProductRow({ cartItemId }: { cartItemId: string }) {
  // Takes the factory instead of a finished selector, so that rows with different ids needn't
  // share one memoized result.
  const product = useSelectorFactory(createSelectCheckoutProductRowData, cartItemId);
  // The selector gives undefined for an id without a line in the cart, and the row then
  // disappears.
  if (!product) return null;
  const { attributes, deliveryMethod, imageUrl, name, quantity } = product;
  // These texts also serve as React keys, so they should differ within a row. The label helps with
  // that: "Size: 8" and "Width: 8" stay apart although their values are equal.
  const details = [
    ...attributes.map(({ label, value }) => `${label}: ${momentAsDay(value)}`),
    `Quantity: ${quantity}`,
    deliveryMethod,
  ];
  // The two notices don't exclude each other. If both apply, the stock comes first; if neither
  // does, the list is empty and adds no line.
  const notices = [
    ...(product.isOutOfStock ? ['Out of Stock'] : []),
    ...(product.containsForeverChemicals ? ['This Product Contains Forever Chemicals'] : []),
  ];
  return (
    <View style={styles.row}>
      <Picture source={ImageUtility.getImage(imageUrl, PICTURE_WIDTH)} style={styles.picture} />
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        {details.map((detail) => (
          <Text key={detail} maxFontSizeMultiplier={1.5} style={styles.detail}>
            {detail}
          </Text>
        ))}
        {notices.map((notice) => (
          <Text key={notice} maxFontSizeMultiplier={1.5} style={styles.notice}>
            {notice}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X3 },
  picture: { width: PICTURE_WIDTH, height: PICTURE_WIDTH },
  texts: { flex: 1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT },
  detail: { ...BodyTextStyles.small, color: Colors.GRAY_700 },
  notice: {
    ...BodyTextStyles.small,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    color: Colors.BRAND_PRIMARY,
  },
});
