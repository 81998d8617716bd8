/*
 * Offers the sort orders of the item grid through an OptionsButton and passes on the choice, which
 * the caller keeps. The title of the button stays the same, so the current order can be seen only
 * in the sheet.
 */
import { RegistrySortValue } from '../selectors';
import { OptionsButton } from './OptionsButton';
import type { RegistryOption } from './RegistryOptions';

/** An empty string keeps the order of the list. */
export type SortChoice = RegistrySortValue | '';

const ORDERS: RegistryOption<SortChoice>[] = [
  { label: 'All Categories', value: '' },
  { label: 'Category', value: RegistrySortValue.CATEGORY },
  { label: 'Price: High to Low', value: RegistrySortValue.PRICE_HIGH_TO_LOW },
  { label: 'Price: Low to High', value: RegistrySortValue.PRICE_LOW_TO_HIGH },
];

interface RegistrySortProps {
  onSortChange: (value: SortChoice) => void;
  /**
   * If undefined, "All Categories" is shown as selected.
   */
  currentSort?: SortChoice;
}

export const RegistrySort = ({ onSortChange, currentSort = '' }: RegistrySortProps) => (
  <OptionsButton
    current={currentSort}
    label="Change Sorting"
    onChange={onSortChange}
    options={ORDERS}
    sheetTitle="Sort by"
    title="Sort By"
  />
);
