/*
 * Shows one fixed price range as a checkbox row. The range is turned into numeric conditions,
 * which serve both to look up whether it is applied and to apply it when pressed.
 */
import { useParametricSelector } from '@/core/store/hooks';
import type { PriceRange } from '../query/priceConditions';
import { selectNumericFilterIsRefined } from '../state/appliedFilters';
import { selectAlgoliaPriceNumericFilter } from '../state/filterSections';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { filterAlgoliaResultsWithNumericFilter } from '../state/operations';
import { FilterCheckRow } from './FilterCheckRow';

/**
 * The labels also serve as React keys in AlgoliaPriceFilterSection, so they must be unique. The
 * last range has no end and is open upwards.
 */
export const priceRanges: PriceRange[] = [
  { label: '$0 - $25', start: 0, end: 25 },
  { label: '$25 - $50', start: 25, end: 50 },
  { label: '$50 - $100', start: 50, end: 100 },
  { label: '$100 - $250', start: 100, end: 250 },
  { label: '$250 - $500', start: 250, end: 500 },
  { label: '$500 & Up', start: 500 },
];

export function PriceFilter({ range }: { range: PriceRange }) {
  const dispatch = useSearchDispatch();
  const numericFilter = useParametricSelector(selectAlgoliaPriceNumericFilter, range);
  // The first condition alone stands for the range in this lookup, while a press dispatches the
  // whole list.
  const isRefined = useSearchSelector((state, id) =>
    selectNumericFilterIsRefined(state, numericFilter[0], id),
  );

  return (
    <FilterCheckRow
      isChecked={isRefined}
      label={range.label}
      onPress={() =>
        dispatch(filterAlgoliaResultsWithNumericFilter({ numericFilter, isCustomRange: false }))
      }
    />
  );
}
