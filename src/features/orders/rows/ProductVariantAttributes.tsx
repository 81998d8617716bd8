import { StyleSheet, Text } from 'react-native';
import { momentAsDay } from '@/core/dates/format';
import type { VariantAttribute } from '../display';
import { OrderRowStyles } from './OrderRowStyles';

/** The attributes of the variant that was bought, one per line. */
export const ProductVariantAttributes = ({
  variantAttributes,
}: {
  variantAttributes: VariantAttribute[];
}) =>
  variantAttributes.map(({ label, value }) => (
    <Text
      key={label}
      maxFontSizeMultiplier={1.5}
      // Email addresses aren't capitalized.
      style={[OrderRowStyles.text, !value.includes('@') && styles.words]}
    >
      {label}: {momentAsDay(value)}
    </Text>
  ));

const styles = StyleSheet.create({ words: { textTransform: 'capitalize' } });
