/*
 * Lets the shopper choose between all, still needed and purchased gifts. The filter itself is kept
 * by the caller, and this component only shows it and passes on a new choice.
 */
import { View } from 'react-native';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { RegistryFilterValue } from './filter';
import { OptionsButton } from './OptionsButton';
import type { RegistryOption } from './RegistryOptions';

/**
 * The sheet shows the options in this order, and their labels also serve as the title of the
 * button.
 */
const FILTERS: RegistryOption<RegistryFilterValue>[] = [
  { label: 'All Gifts', value: RegistryFilterValue.ALL },
  { label: 'Still Needed', value: RegistryFilterValue.STILL_NEEDED },
  { label: 'Purchased', value: RegistryFilterValue.PURCHASED },
];

interface RegistryFilterProps {
  onFilterChange: (value: RegistryFilterValue) => void;
  currentFilter: RegistryFilterValue;
  /** Hides all purchases. */
  hideDetails?: boolean;
}

export function RegistryFilter({
  onFilterChange,
  currentFilter,
  hideDetails = false,
}: RegistryFilterProps) {
  // An empty view keeps the sort button at the end of the row.
  if (hideDetails) return <View />;
  // The title follows the filter, so 'still_needed' shows "Still Needed". The plain "Filter"
  // appears only for a value that is missing from FILTERS.
  return (
    <OptionsButton
      current={currentFilter}
      icon={<Icons.Filter color={Colors.BLACK} size={20} />}
      label="Change Filter"
      onChange={onFilterChange}
      options={FILTERS}
      sheetTitle="Filter by"
      title={FILTERS.find(({ value }) => value === currentFilter)?.label ?? 'Filter'}
    />
  );
}
