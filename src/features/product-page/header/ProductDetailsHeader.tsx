import { StyleSheet, Text, View } from 'react-native';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { TextButton } from '@/ui/buttons/TextButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { useMoreOfItsKind } from './useMoreOfItsKind';

/** The product's name, under a link to more of its team or brand. */
export function ProductDetailsHeader({ product }: { product: ProductDetails }) {
  const more = useMoreOfItsKind(product);
  return (
    <View style={styles.header}>
      {more && <TextButton color={Colors.BLACK} onPress={more.open} title={more.name} underline />}
      <Text maxFontSizeMultiplier={1.75} role="heading" style={styles.name}>
        {product.name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing.X1, padding: Spacing.GUTTER },
  name: {
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: 18,
    lineHeight: 22,
    color: Colors.TEXT,
  },
});
