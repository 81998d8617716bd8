import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

interface OldPriceProps {
  text: string;
  style?: StyleProp<TextStyle>;
}

/** A price that no longer applies. It is crossed out, and screen readers say "was" before it. */
export const OldPrice = ({ text, style }: OldPriceProps) => (
  <Text accessibilityLabel={`was ${text}`} maxFontSizeMultiplier={1.5} style={[style, styles.old]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ old: { textDecorationLine: 'line-through' } });
