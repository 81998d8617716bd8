/*
 * Draws one recommended product as a tappable row with a plus icon, a picture, the name and the
 * price. The card holds no state and doesn't know where a press leads; its parent supplies the
 * product and the handler.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { ImageUtility } from '@/core/images/imageSize';
import { imageUriCheck } from '@/features/products/details/images';
import type { ComplementaryProduct } from '@/features/products/record/models';
import { Tappable } from '@/ui/buttons/Tappable';
import { AspectRatioImage } from '@/ui/controls/AspectRatioImage';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

interface ComplementaryProductCardProps {
  product: ComplementaryProduct;
  onPress: () => void;
}

export function ComplementaryProductCard({ product, onPress }: ComplementaryProductCardProps) {
  // The picture takes 15% of the window's width, for example 60 on a window 400 wide. The hook
  // draws the card again when the window changes size, as on rotation.
  const { width } = useWindowDimensions();
  // An empty image list leaves `picture` undefined. That is why the label and URL below are read
  // conditionally.
  const [picture] = product.images;
  return (
    <Tappable accessibilityRole="button" onPress={onPress} style={styles.card}>
      <Icons.Plus color={Colors.GRAY_700} />
      <AspectRatioImage
        // Leave out a label that is the same as the name, or screen readers would read it twice.
        imageAlt={picture?.label === product.name ? undefined : picture?.label}
        imageUrl={picture && imageUriCheck(ImageUtility.getImageSize(picture.url))}
        style={{ width: 0.15 * width }}
      />
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.name}>
          {product.name}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.price}>
          {FormatUtility.toCurrency(product.price)}
        </Text>
      </View>
    </Tappable>
  );
}

/**
 * `flex: 1` on the texts gives them the width that icon and picture leave over, so a long name
 * wraps inside the card instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    padding: Spacing.X3,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
    borderRadius: 4,
    backgroundColor: Colors.GRAY_100,
  },
  texts: { flex: 1, gap: Spacing.X1 },
  name: { ...BodyTextStyles.small, color: Colors.TEXT },
  price: { ...BodyTextStyles.small, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
});
