/*
 * Shows a row with a switch that turns the on-sale filter on and off. The switch keeps no state of
 * its own: a press dispatches an operation, and the new value comes back from the applied filters
 * in the store.
 */
import { StyleSheet, Text } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { ToggleSwitchValue } from '@/ui/controls/ToggleSwitchValue';
import { ON_SALE_ENTRY } from '../query/facetFilters';
import { selectHasOnSaleApplied } from '../state/appliedFilters';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResults } from '../state/operations';
import { filterSectionStyles } from './filterSectionStyles';

export function AlgoliaOnSaleFilterSection({ isPending }: { isPending: boolean }) {
  const dispatch = useSearchDispatch();
  const hasOnSale = useSearchSelector(selectHasOnSaleApplied);
  // The same entry is sent in both directions, so nothing in this call says whether the filter is
  // being added or removed.
  const toggle = () => dispatch(filterAlgoliaResults(ON_SALE_ENTRY));

  return (
    // Only for touch. Screen readers and keyboards use the switch itself.
    <Pressable accessible={false} onPress={toggle} style={styles.row} tabIndex={-1}>
      <Text maxFontSizeMultiplier={1.5} style={filterSectionStyles.title}>
        On Sale
      </Text>
      <ToggleSwitchValue
        spokenLabel="On Sale"
        disabled={isPending}
        isPending={isPending}
        onToggle={toggle}
        value={hasOnSale}
      />
    </Pressable>
  );
}

/**
 * Later spreads win, so the header styles override the section styles where both set a property.
 */
const styles = StyleSheet.create({
  row: { ...filterSectionStyles.section, ...filterSectionStyles.header },
});
