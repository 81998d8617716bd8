/*
 * Draws one popular filter as a chip that applies the filter when pressed and removes it when
 * pressed again. The filter is first turned into an entry, and that same entry is used to look up
 * the state, to log the event and to dispatch, so the three can't disagree.
 */
import { StyleSheet, Text } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import type { PopularFilter } from '../query/models';
import { selectAlgoliaFilterIsRefined } from '../state/appliedFilters';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResults } from '../state/operations';
import { popularFilterAppliedEvent } from './events';
import { entryOf } from './popularFilters';

export function PopularFilterButton({ filter }: { filter: PopularFilter }) {
  const entry = entryOf(filter);
  const dispatch = useSearchDispatch();
  // The selector takes the entry between the state and the id, so it is wrapped to fit the two
  // arguments that the hook supplies.
  const isRefined = useSearchSelector((state, id) =>
    selectAlgoliaFilterIsRefined(state, entry, id),
  );

  function toggle() {
    // Only applying a filter is logged, not removing it. isRefined still holds the value from
    // before the press, because it belongs to the last render.
    if (!isRefined) popularFilterAppliedEvent(entry, filter.type);
    dispatch(filterAlgoliaResults(entry));
  }

  return (
    <Tappable
      aria-pressed={isRefined}
      hitSlop={hitSlop(4, 0)}
      onPress={toggle}
      role="button"
      style={[styles.chip, isRefined && styles.refined]}
    >
      <Text maxFontSizeMultiplier={1.25} style={[styles.text, isRefined && styles.refinedText]}>
        {filter.attributeValue}
      </Text>
      {isRefined && <Icons.Close color={Colors.WHITE} size={16} />}
    </Tappable>
  );
}

/**
 * The refined styles come later in the style arrays, so their colors replace those of the plain
 * chip.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X1,
    minHeight: 36,
    paddingHorizontal: Spacing.X4,
    borderRadius: 18,
    backgroundColor: Colors.GRAY_50,
  },
  refined: { backgroundColor: Colors.GRAY_700 },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
  refinedText: { color: Colors.WHITE },
});
