/*
 * Offers a switch whose text and icon come from a content slot, and applies one fixed promotion
 * filter to the current search. Whether it is on is read from the applied filters, so there is no
 * second copy of that state to keep in step.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { reachable } from '@/core/config/environment';
import { useAppSelector } from '@/core/store/hooks';
import { selectPlpFilterToggleSlotContent } from '@/features/content/documents/selectors';
import { NO_PICTURE, usePictureFallback } from '@/platform/usePictureFallback';
import { ToggleSwitchValue } from '@/ui/controls/ToggleSwitchValue';
import { Spacing } from '@/ui/theme/spacing';
import { selectAppliedFacetFilterKeys } from '../state/appliedFilters';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResults } from '../state/operations';
import { toggleStyles, useToggleWidth } from './toggleStyles';

/**
 * The factory is called once, when the module loads, so each render hands the same selector to the
 * store hook.
 */
const selectSlot = selectPlpFilterToggleSlotContent();

/** Filters for products in the current promotion, which the content editors set. */
export function PlpFilterToggle({ isLoading }: { isLoading: boolean }) {
  const dispatch = useSearchDispatch();
  const width = useToggleWidth();
  const slot = useAppSelector(selectSlot);
  // Only the presence of the attribute is tested, not its value. Turning the switch on or off
  // dispatches the same operation.
  const isOn = 'promotionalSale' in useSearchSelector(selectAppliedFacetFilterKeys);
  // Hooks must run in the same order on each render, so this one stands before the early return.
  // The slot can still be missing here, hence the optional access and the empty address.
  const icon = usePictureFallback({
    source: { uri: reachable(slot?.toggleIconUrl ?? '') },
    fallback: NO_PICTURE,
  });
  if (!slot?.toggleText) return null;

  return (
    <View style={width}>
      <ToggleSwitchValue
        spokenLabel={slot.toggleText}
        disabled={isLoading}
        onToggle={() => dispatch(filterAlgoliaResults('promotionalSale:true'))}
        value={isOn}
      >
        <View style={[toggleStyles.label, styles.row]}>
          {slot.toggleIconUrl !== '' && <Image {...icon} style={styles.icon} />}
          <Text maxFontSizeMultiplier={1.25} style={[toggleStyles.text, styles.text]}>
            {slot.toggleText}
          </Text>
        </View>
      </ToggleSwitchValue>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  icon: { width: 24, height: 24 },
  text: { flexShrink: 1 },
});
