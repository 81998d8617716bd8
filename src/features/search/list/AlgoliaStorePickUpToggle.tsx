/*
 * Switches the store filter of the current search on and off. The switch keeps no state of its own
 * but reads the applied filters, so it also follows changes made elsewhere.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectStoreIdInteger, selectStoreName } from '@/features/stores/selectors';
import { ToggleSwitchValue } from '@/ui/controls/ToggleSwitchValue';
import { Colors } from '@/ui/theme/colors';
import { selectAppliedFacetFilterKeys } from '../state/appliedFilters';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResults } from '../state/operations';
import { toggleStyles, useToggleWidth } from './toggleStyles';

/** Filters for products that the shopper's store has in stock. */
export function AlgoliaStorePickUpToggle({ isLoading }: { isLoading: boolean }) {
  const dispatch = useSearchDispatch();
  const width = useToggleWidth();
  // An empty id means that no store is selected. The switch can't be turned on then, but it can
  // still be turned off if the filter names a store.
  const storeId = useAppSelector(selectStoreIdInteger);
  const storeName = useParametricSelector(selectStoreName, storeId);
  // The filter can contain other stores, from a link or from a previously selected store.
  const storesInFilter = Object.keys(
    useSearchSelector(selectAppliedFacetFilterKeys).storeAvailability ?? {},
  );
  // Any store in the filter counts, not just the shopper's own.
  const isOn = storesInFilter.length > 0;

  function toggle() {
    // With stores 12 and 98 in the filter, one press dispatches for 12 and for 98. From off, it
    // dispatches for the shopper's store alone. The ids come from the last render, so a dispatch
    // doesn't change what the loop walks through.
    for (const id of isOn ? storesInFilter : [storeId]) {
      dispatch(filterAlgoliaResults(`storeAvailability:${id}`));
    }
  }

  return (
    <View style={width}>
      <ToggleSwitchValue
        spokenLabel="Pick Up Today"
        disabled={isLoading || (!isOn && storeId === '')}
        onToggle={toggle}
        value={isOn}
      >
        <View style={toggleStyles.label}>
          <Text maxFontSizeMultiplier={1.25} style={toggleStyles.text}>
            Pick Up Today
          </Text>
          {storeId !== '' && (
            <Text maxFontSizeMultiplier={1.25} style={toggleStyles.text}>
              at <Text style={styles.store}>{storeName}</Text>
            </Text>
          )}
        </View>
      </ToggleSwitchValue>
    </View>
  );
}

const styles = StyleSheet.create({
  store: { color: Colors.GREEN, textTransform: 'capitalize' },
});
