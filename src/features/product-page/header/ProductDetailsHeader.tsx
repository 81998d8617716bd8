import { StyleSheet, Text } from 'react-native';
import type { ProductDetails } from '@/features/products/details/productDetails';
import { Colors } from '@/ui/theme/colors';
import { HeadingTextStyles } from '@/ui/theme/type';

export const ProductDetailsHeader = ({ product }: { product: ProductDetails }) => (
  <Text maxFontSizeMultiplier={1.75} role="heading" style={styles.name}>
    {product.name}
  </Text>
);

const styles = StyleSheet.create({ name: { ...HeadingTextStyles.title3, color: Colors.TEXT } });
