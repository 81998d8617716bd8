/*
 * Draws one row of a card's history, with the store's name and the date on the left and the amount
 * on the right. The store's name is looked up by its number, and the transaction's type decides
 * how the amount looks.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectStoreName } from '@/features/stores/selectors';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { GiftCardActivity } from '../activity';

/** A transaction, with its amount, store and date. */
export function GiftCardActivityHistoryRow({ detail }: { detail: GiftCardActivity }) {
  const { amount, date, store, type } = detail;
  const storeName = useParametricSelector(selectStoreName, store);
  // The amount is a text without a sign, so the type must tell the direction. A "FUND" of $25.00
  // is shown as "+ $25.00" in green, and other types show the plain amount.
  const isLoad = type === 'FUND';
  return (
    <View style={styles.row}>
      <View style={styles.purchase}>
        <Text maxFontSizeMultiplier={1.5} style={styles.store}>
          {storeName}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={BodyTextStyles.small}>
          {date}
        </Text>
      </View>
      <Text maxFontSizeMultiplier={1.5} style={[styles.amount, isLoad && styles.load]}>
        {isLoad ? `+ ${amount}` : amount}
      </Text>
    </View>
  );
}

/**
 * Spread after the text styles, so that its font family replaces theirs.
 */
const bold = { fontFamily: FONT_FAMILY.ROBOTO.BOLD };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    marginBottom: Spacing.X1,
    marginHorizontal: Spacing.GUTTER,
    padding: Spacing.X4,
    backgroundColor: Colors.WHITE,
  },
  purchase: { flex: 1 },
  store: { ...BodyTextStyles.medium, ...bold },
  amount: { ...BodyTextStyles.large, ...bold, textAlign: 'right' },
  load: { color: Colors.GREEN },
});
