/*
 * Chooses between three displays for a saved item: a note on where to see the price, a single
 * price, or a reduced price with the old one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { PriceAmount } from '@/features/products/prices/PriceAmount';
import { priceStyles } from '@/features/products/prices/priceTheme';
import { OldPrice } from '@/ui/text/OldPrice';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import type { SavedListPriceModel } from '../models';

interface SavedListPriceTagProps {
  price?: SavedListPriceModel | null;
  /** Shows both prices on one line. */
  displayHorizontal?: boolean;
}

/** The price of a saved item, or where the price can be seen. */
export function SavedListPriceTag({ price, displayHorizontal = false }: SavedListPriceTagProps) {
  if (!price) return null;
  const { original, modified, restriction } = price;
  // Comes before any look at the amounts, so a restricted price is never shown, even if the model
  // contains it.
  if (restriction === 'Store' || restriction === 'Cart') {
    return (
      <View style={styles.elsewhere}>
        <Text maxFontSizeMultiplier={1.5} style={[priceStyles.notice, styles.centered]}>
          See Price
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={[priceStyles.notice, styles.centered]}>
          {`In ${restriction}`}
        </Text>
      </View>
    );
  }
  // Only a real reduction shows two prices: 100 and 80 go on to the display below. An equal,
  // higher, zero or missing `modified` shows just the original, so 80 and 100 give 80. If the
  // original is missing or zero, `modified` takes its place.
  if (!original || !modified || modified >= original) {
    return <PriceAmount style={styles.price} value={original || (modified ?? original)} />;
  }
  // Stacks the two prices unless `displayHorizontal` is set; React Native ignores a style of
  // `false`.
  return (
    <View style={displayHorizontal && styles.row}>
      <PriceAmount style={[styles.price, priceStyles.reduced]} value={modified} />
      <OldPrice
        style={[styles.price, priceStyles.subtle]}
        text={FormatUtility.toCurrency(original)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  price: {
    fontFamily: FONT_FAMILY.OSWALD.SEMI_BOLD,
    fontSize: 18,
    lineHeight: 28,
    color: Colors.TEXT,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.X2 },
  elsewhere: { alignItems: 'center', alignSelf: 'flex-start' },
  centered: { textAlign: 'center' },
});
