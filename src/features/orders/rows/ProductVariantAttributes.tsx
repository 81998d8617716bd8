import { Text } from 'react-native';
import type { VariantAttribute } from '../display';
import { OrderRowStyles } from './OrderRowStyles';

const withCapitals = (text: string) => text.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());

/** What was chosen of a product, a line each. */
export const ProductVariantAttributes = ({
  variantAttributes,
}: {
  variantAttributes: VariantAttribute[];
}) =>
  variantAttributes.map(({ label, value }) => (
    <Text key={label} maxFontSizeMultiplier={1.5} style={OrderRowStyles.text}>
      {withCapitals(`${label}: ${value}`)}
    </Text>
  ));
