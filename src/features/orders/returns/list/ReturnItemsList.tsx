/*
 * Draws the products of an order as one run of checkbox rows, grouped by whether they can be
 * returned. Each list of the model is paired with an optional reason, which both disables its rows
 * and is passed on as their override text. The selection belongs to the caller: a tap only reports
 * the item through onPress, and the highlight follows selectedProducts.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { AvailableItemsToReturnModel, ReturnItem } from '../models';
import { ReturnedProduct } from '../ReturnedProduct';

interface ReturnItemsListProps {
  items: AvailableItemsToReturnModel;
  onPress: (item: ReturnItem) => void;
  selectedProducts: ReturnItem[];
}

/** The products of an order. Those that can't be returned are disabled and say why. */
export function ReturnItemsList({ items: all, onPress, selectedProducts }: ReturnItemsListProps) {
  // A missing reason is what makes a list selectable, so a new list without one can be tapped. The
  // rows appear in this order.
  const lists: [items: readonly ReturnItem[], reason?: string][] = [
    [all.eligibleItems],
    [all.ineligibleItems, 'Not eligible for return'],
    [all.processingItems, 'Processing'],
    [all.processingReturnItems, 'Processing Return'],
    [all.returnItems, 'Returned'],
  ];
  if (lists.every(([items]) => items.length === 0)) {
    return (
      <Text maxFontSizeMultiplier={1.5} style={styles.nothing}>
        There are no eligible return items
      </Text>
    );
  }
  // Indexes restart at 0 in each list, so the key needs the reason too: "Processing 0" and
  // "Returned 0" stay distinct.
  return lists.flatMap(([items, reason]) =>
    items.map((item, at) => {
      // Compared by part number, not by object, so two lines with the same part number are
      // highlighted together.
      const isSelected = selectedProducts.some(({ partNumber }) => partNumber === item.partNumber);
      return (
        <Tappable
          aria-checked={isSelected}
          disabled={reason !== undefined}
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may be identical
          key={`${reason} ${at}`}
          onPress={() => onPress(item)}
          role="checkbox"
          style={[styles.row, isSelected && styles.selected]}
        >
          <ReturnedProduct
            isSelected={isSelected}
            overrideText={reason}
            product={item}
            selectable={reason === undefined}
          />
        </Tappable>
      );
    }),
  );
}

const styles = StyleSheet.create({
  nothing: {
    ...BodyTextStyles.medium,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    textAlign: 'center',
  },
  row: { borderColor: Colors.NEUTRAL, borderWidth: 1 },
  selected: { borderColor: Colors.BRAND_PRIMARY },
});
