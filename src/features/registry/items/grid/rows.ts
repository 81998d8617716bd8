/*
 * Packs a flat list of entries into grid rows in a single pass, pairing neighbouring items and
 * giving each category heading a row of its own.
 */
import type { RegistryItemModel } from '../../models';
import type { GroupedRegistryItem } from '../selectors';

/** Two items side by side, or the heading of a category. */
export type GridRow =
  | { type: 'category'; category: string }
  | { type: 'items'; left: RegistryItemModel; right?: RegistryItemModel };

export function rowsOf(entries: GroupedRegistryItem[]): GridRow[] {
  const rows: GridRow[] = [];
  for (const entry of entries) {
    // Looking only at the last row keeps pairs within a category: item, heading, item gives three
    // rows, and both items stand on the left.
    const last = rows.at(-1);
    if (entry.type === 'category') rows.push(entry);
    else if (last?.type === 'items' && !last.right) last.right = entry.item;
    else rows.push({ type: 'items', left: entry.item });
  }
  return rows;
}
