import { StyleSheet, Text } from 'react-native';
import { momentAsDay } from '@/core/dates/format';
import type { VariantAttribute } from '../display';
import { OrderRowStyles } from './OrderRowStyles';

/** The attributes of the variant that was bought, one per line. */
export const ProductVariantAttributes = ({
  variantAttributes,
  isGiftCard = false,
}: {
  variantAttributes: VariantAttribute[];
  isGiftCard?: boolean;
}) =>
  variantAttributes.map(({ label, value }) => (
    <Text
      key={label}
      maxFontSizeMultiplier={1.5}
      // The message and the email address on a gift card stay as the shopper wrote them.
      style={[OrderRowStyles.text, !isGiftCard && styles.words]}
    >
      {label}: {momentAsDay(value)}
    </Text>
  ));

const styles = StyleSheet.create({ words: { textTransform: 'capitalize' } });
