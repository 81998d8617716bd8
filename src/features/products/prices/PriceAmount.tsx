/*
 * Writes a price as currency in the caller's style and limits how far the system's font scaling
 * can enlarge it.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { FormatUtility } from '@/core/format/money';

interface PriceAmountProps {
  /** If it is missing, nothing is shown. */
  value?: number | null;
  style: StyleProp<TextStyle>;
}

export const PriceAmount = ({ value, style }: PriceAmountProps) => (
  <Text maxFontSizeMultiplier={1.5} style={style}>
    {FormatUtility.toCurrency(value)}
  </Text>
);
