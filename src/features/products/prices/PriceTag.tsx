import { Text, View } from 'react-native';
import { priceStyles } from './priceTheme';

/** A label next to a price. It is a pill, or plain text on a card. */
export function PriceTag({ text, isCardStyle }: { text: string; isCardStyle: boolean }) {
  const label = (
    <Text
      maxFontSizeMultiplier={1.25}
      style={isCardStyle ? priceStyles.cardTag : priceStyles.pillText}
    >
      {text}
    </Text>
  );
  return isCardStyle ? label : <View style={priceStyles.pill}>{label}</View>;
}

export function PriceNewTag({ isNew, isCardStyle }: { isNew: boolean; isCardStyle: boolean }) {
  return isNew && <PriceTag isCardStyle={isCardStyle} text="NEW" />;
}
