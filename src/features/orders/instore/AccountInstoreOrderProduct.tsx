/*
 * Draws one line of an in-store receipt as a button: the picture, the name, the attributes and
 * quantity, a mark for returned items, and the price. Tapping it dispatches a search by the item's
 * SKU, which gets the navigation object to open the product. `Price` decides separately whether
 * the item was reduced and which amounts to show.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { FormatUtility } from '@/core/format/money';
import { useAppDispatch } from '@/core/store/hooks';
import { capitalizeFirstLetterOfEachWord } from '@/core/text/capitalize';
import { fetchAndNavigateToProduct } from '@/features/search/opening/fetchAndNavigateToProduct';
import { Picture } from '@/platform/Picture';
import { Tappable } from '@/ui/buttons/Tappable';
import { OldPrice } from '@/ui/text/OldPrice';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { InstoreOrderItem } from '../instoreModels';

/** Converts "SHOE_SIZE" to "Shoe Size". */
const groupName = (key: string) => capitalizeFirstLetterOfEachWord(key.replace('_', ' '));

/** A line of a receipt. Opens the product, if it is still sold. */
export function AccountInstoreOrderProduct({ item }: { item: InstoreOrderItem }) {
  const { name, sku, quantity, imageUrl, transactionType, attributes } = item;
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Attributes come first, then the quantity. A quantity of 0, the model's default, means that
  // none was sent, and gets no line. Each line is also its own React key below, so the lines of an
  // item have to differ.
  const details = [
    ...Object.entries(attributes).map(([key, value]) => `${groupName(key)}: ${value}`),
    ...(quantity ? [`Quantity: ${quantity}`] : []),
  ];
  // The picture's column is drawn even without a picture, so the texts of all lines start at the
  // same edge. The transaction type is compared in lower case, so "Return" and "RETURN" both get
  // the mark.
  return (
    <Tappable
      accessibilityRole="button"
      onPress={() =>
        dispatch(fetchAndNavigateToProduct({ query: sku, sku, navigation, navFrom: 'account' }))
      }
      style={styles.row}
    >
      <View style={styles.column}>
        {imageUrl ? <Picture source={{ uri: imageUrl }} style={styles.picture} /> : null}
      </View>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} style={styles.name}>
          {name}
        </Text>
        {details.map((line) => (
          <Text key={line} maxFontSizeMultiplier={1.5} style={styles.text}>
            {line}
          </Text>
        ))}
        {transactionType.toLowerCase() === 'return' && (
          <Text maxFontSizeMultiplier={1.5} style={styles.returned}>
            RETURN
          </Text>
        )}
        <Price item={item} />
      </View>
    </Tappable>
  );
}

/**
 * Shows the price paid, and beside it the original price if the item was reduced. An original of
 * 30 and a modified price of 25 show $25.00 and the old $30.00.
 */
function Price({ item: { prices, quantity } }: { item: InstoreOrderItem }) {
  const { original, modified } = prices;
  // The amounts are per unit, which needs saying only when there are several.
  const each = quantity > 1 ? '/ea' : '';
  const textOf = (amount: number | null) => {
    const text = FormatUtility.toCurrency(amount);
    // An empty text stays empty, so that a missing amount doesn't leave a lone "/ea".
    return text && `${text}${each}`;
  };
  // Without the null checks, a missing modified price would count as 0 in the comparison and pass
  // for a reduction. A modified price above the original is ignored: 20 and 25 show just $20.00.
  const isReduced = original !== null && modified !== null && modified < original;
  return (
    <View style={styles.prices}>
      <Text maxFontSizeMultiplier={1.5} style={isReduced ? styles.reduced : styles.text}>
        {textOf(isReduced ? modified : original)}
      </Text>
      {isReduced && <OldPrice style={styles.before} text={textOf(original)} />}
    </View>
  );
}

/**
 * Used for the column and both sides of the picture, which keeps the picture square and as wide as
 * its column.
 */
const PICTURE_WIDTH = 80;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacing.X3,
    padding: Spacing.X3,
    borderColor: Colors.NEUTRAL,
    borderWidth: 1,
  },
  column: { width: PICTURE_WIDTH },
  picture: { width: PICTURE_WIDTH, height: PICTURE_WIDTH },
  texts: { flex: 1 },
  name: { ...BodyTextStyles.medium, fontWeight: '500' },
  text: BodyTextStyles.small,
  returned: {
    ...BodyTextStyles.small,
    color: Colors.BRAND_PRIMARY,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    textAlign: 'right',
  },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: Spacing.X2,
  },
  reduced: { ...BodyTextStyles.small, color: Colors.BRAND_PRIMARY },
  before: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
});
