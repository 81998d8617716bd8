/*
 * Draws up to three notes, one below the other, each only if its selector yields a text. The
 * assortment note belongs to the whole product and is a plain box, while the pre-order and
 * low-stock notes follow the chosen variant and share the `Callout` row. The wording comes
 * ready-made from the selectors, so this code only decides on order and looks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { selectProductInStockDate } from '@/features/products/details/availability';
import { selectAssortedSkuContent } from '@/features/products/details/orderOptions';
import { selectVariantIsBelowLowInventoryThresholdString } from '@/features/products/details/variantSelectors';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { useChosenVariantSelector } from '@/features/products/useChosenVariantSelector';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** Notes about assortments, pre-orders and low stock. */
export function StockCallouts() {
  const assortment = useProductIdSelector(selectAssortedSkuContent);
  // Independent of `lowStock`: if both have a text, both rows appear, the pre-order first.
  const preOrder = useChosenVariantSelector(selectProductInStockDate);
  const lowStock = useChosenVariantSelector(selectVariantIsBelowLowInventoryThresholdString);
  return (
    <>
      {assortment && (
        <Text maxFontSizeMultiplier={1.5} style={styles.assortment}>
          {assortment}
        </Text>
      )}
      {preOrder && (
        <Callout icon={<Icons.CircleInfo color={Colors.BRAND_PRIMARY} size={20} />}>
          {preOrder}
        </Callout>
      )}
      {lowStock && (
        <Callout
          color={Colors.GREEN}
          icon={
            <View style={styles.tick}>
              <Icons.Check bold color={Colors.WHITE} size={16} />
            </View>
          }
        >
          {lowStock}
        </Callout>
      )}
    </>
  );
}

interface CalloutProps {
  icon: ReactNode;
  /**
   * Colours the text only. The icon brings its own colour, so a caller that changes one has to
   * change the other.
   */
  color?: string;
  children: string;
}

const Callout = ({ icon, color = Colors.TEXT, children }: CalloutProps) => (
  <View style={styles.callout}>
    {icon}
    <Text maxFontSizeMultiplier={1.5} style={[styles.text, { color }]}>
      {children}
    </Text>
  </View>
);

/**
 * The tick of 16 with a padding of 2 on each side is 20 wide, so the radius of 10 makes it a
 * circle, as large as the info icon of size 20. In `text`, `flex: 1` lets long notes wrap beside
 * the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  assortment: {
    ...BodyTextStyles.small,
    padding: Spacing.X3,
    backgroundColor: Colors.GRAY_50,
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    textAlign: 'center',
  },
  callout: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  tick: { borderRadius: 10, padding: 2, backgroundColor: Colors.GREEN },
  text: { ...BodyTextStyles.small, flex: 1 },
});
