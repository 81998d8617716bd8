import { Text } from 'react-native';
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
      style={[OrderRowStyles.text, { textTransform: 'capitalize' }]}
    >
      {label}: {value}
    </Text>
  ));
