import { StyleSheet, Text } from 'react-native';
import { momentAsDay } from '@/core/format/dates';
import type { VariantAttribute } from '../display';
import { OrderRowStyles } from './OrderRowStyles';

/** What was chosen of a product, a line each. */
export const ProductVariantAttributes = ({
  variantAttributes,
}: {
  variantAttributes: VariantAttribute[];
}) =>
  variantAttributes.map(({ label, value }) => (
    <Text
      key={label}
      maxFontSizeMultiplier={1.5}
      // An e-mail address stays as it was typed.
      style={[OrderRowStyles.text, !value.includes('@') && styles.words]}
    >
      {label}: {momentAsDay(value)}
    </Text>
  ));

const styles = StyleSheet.create({ words: { textTransform: 'capitalize' } });
