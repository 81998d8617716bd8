import { type ComponentProps, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FastList } from '@/platform/scrolling/FastList';
import { Spacing } from '@/ui/theme/spacing';
import type { RegistryItemModel } from '../../models';
import { asEntry, type GroupedRegistryItem } from '../selectors';
import { RegistryItem } from './RegistryItem';
import { type ItemSheet, RegistryItemSheet } from './RegistryItemSheet';
import { RegistrySortCategoryHeader } from './RegistrySortCategoryHeader';
import { type GridRow, rowsOf } from './rows';

interface RegistryItemsGridProps {
  displayItems: RegistryItemModel[];
  groupedDisplayItems: GroupedRegistryItem[];
  registryId: string;
  /** False while the owner previews what guests see. */
  isOwner: boolean;
  isCategorySort: boolean;
  /** Hides all purchases. */
  hideDetails?: boolean;
  /** The top of the page, which scrolls with the items. */
  header?: ReactElement;
  /** Shown instead of the items if there are none. */
  emptyState?: ReactElement;
}

/**
 * The items of a registry in two columns. The list is the page's scroll view, because only then are
 * the items outside the visible area not rendered.
 */
export function RegistryItemsGrid({
  displayItems,
  groupedDisplayItems,
  registryId,
  isOwner,
  isCategorySort,
  hideDetails = false,
  header,
  emptyState,
}: RegistryItemsGridProps) {
  const [sheet, setSheet] = useState<ItemSheet>();
  const rows = rowsOf(isCategorySort ? groupedDisplayItems : displayItems.map(asEntry));
  const common = { registryId, isOwner, hideDetails, openSheet: setSheet };
  return (
    <>
      <FastList
        contentContainerStyle={styles.list}
        data={rows}
        keyExtractor={keyOf}
        ListEmptyComponent={emptyState}
        ListHeaderComponent={header}
        renderItem={({ item: row }) =>
          row.type === 'category' ? (
            <RegistrySortCategoryHeader category={row.category} />
          ) : (
            <ItemPair common={common} left={row.left} right={row.right} />
          )
        }
        showsVerticalScrollIndicator={false}
      />
      {sheet && (
        <RegistryItemSheet
          {...sheet}
          hideDetails={hideDetails}
          onClose={() => setSheet(undefined)}
          registryId={registryId}
        />
      )}
    </>
  );
}

interface ItemPairProps {
  common: Omit<ComponentProps<typeof RegistryItem>, 'item'>;
  left: RegistryItemModel;
  right?: RegistryItemModel;
}

/** If one item changes, only that one is rendered again. */
const ItemPair = ({ common, left, right }: ItemPairProps) => (
  <View style={styles.row}>
    <View style={styles.cell}>
      <RegistryItem {...common} item={left} />
    </View>
    <View style={styles.cell}>{right && <RegistryItem {...common} item={right} />}</View>
  </View>
);

const keyOf = (row: GridRow) => (row.type === 'category' ? `of ${row.category}` : row.left.id);

const styles = StyleSheet.create({
  list: { paddingBottom: Spacing.X3 },
  row: { flexDirection: 'row', paddingHorizontal: 6 },
  cell: { flex: 1, paddingHorizontal: Spacing.X1, paddingBottom: Spacing.X2 },
});
