import { StyleSheet, Text } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import type { ReturnItem } from '../models';
import { ReturnedProduct } from '../ReturnedProduct';
import { selectReturnItems } from '../selectors';

interface ReturnItemsListProps {
  onPress: (item: ReturnItem) => void;
  selectedProducts: ReturnItem[];
}

/** The lines of an order: those that may come back can be chosen, the others say why not. */
export function ReturnItemsList({ onPress, selectedProducts }: ReturnItemsListProps) {
  const all = useAppSelector(selectReturnItems);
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
  return lists.flatMap(([items, reason]) =>
    items.map((item) => {
      const isSelected = selectedProducts.some(({ partNumber }) => partNumber === item.partNumber);
      return (
        <Tappable
          accessibilityLabel={item.description}
          aria-checked={isSelected}
          disabled={reason !== undefined}
          key={`${reason} ${item.partNumber}`}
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
