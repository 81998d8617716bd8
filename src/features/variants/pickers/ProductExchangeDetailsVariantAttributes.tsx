/*
 * Chooses between the normal attribute pickers and a dead end with a way out. If the product has
 * variants to exchange for, the shopper picks one as on a product page; otherwise a message and a
 * button lead to a refund, which the parent handles through `onChooseRefund`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectProduct } from '@/features/products/details/chosenVariant';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { ProductDetailsVariantAttributes } from './ProductDetailsVariantAttributes';

interface ProductExchangeDetailsVariantAttributesProps {
  onChooseRefund: () => void;
}

/** The pickers for an exchange. The product must have been loaded with `replacedCost`. */
export function ProductExchangeDetailsVariantAttributes({
  onChooseRefund,
}: ProductExchangeDetailsVariantAttributesProps) {
  // Is undefined without a product and 0 for an empty list, and both lead to the message.
  const hasReplacements = useProductIdSelector(selectProduct)?.variants.length;
  if (hasReplacements) return <ProductDetailsVariantAttributes />;
  return (
    <View style={styles.nothing}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        No variations are currently available
      </Text>
      <GlobalButton onPress={onChooseRefund} title="I want a refund instead" variant="tertiary" />
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { gap: Spacing.X4, margin: Spacing.GUTTER },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
