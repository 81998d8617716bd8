/*
 * Draws the sort button and, while it is open, a sheet with the sort options. The sheet is mounted
 * only when needed, and the options read the current order from the search state. Choosing one
 * logs it, starts the sorted search and closes the sheet.
 */
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { SheetOption } from '@/ui/sheets/SheetOption';
import { useSheet } from '@/ui/sheets/useSheet';
import { SORT_OPTIONS, type SortOption } from '../query/sorting';
import { sortByFilterEvent } from '../state/events';
import { useSearchDispatch, useSearchSelector } from '../state/OwnSearch';
import { sortByAlgoliaProducts } from '../state/operations';
import { selectAlgoliaCurrentSortByOption } from '../state/selectors';
import { HeaderButton } from './HeaderButton';

/** A button that opens the sort options. */
export function ProductListSort() {
  const { showSheet, openSheet, closeSheet } = useSheet();
  return (
    <>
      <HeaderButton accessibilityLabel="Change Sorting" onPress={openSheet} title="Sort By" />
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(close) => <ProductListSortOptions requestClose={close} />}
          title="Sort by"
        />
      )}
    </>
  );
}

/**
 * Closes through the function that the sheet hands to its content, not through closeSheet
 * directly.
 */
function ProductListSortOptions({ requestClose }: { requestClose: () => void }) {
  const dispatch = useSearchDispatch();
  const current = useSearchSelector(selectAlgoliaCurrentSortByOption);

  // The label goes to the event and the value to the search. The sheet closes without waiting for
  // the answer. Pressing the option that is already selected takes the same path.
  function sort({ label, value }: SortOption) {
    sortByFilterEvent(label);
    dispatch(sortByAlgoliaProducts(value));
    requestClose();
  }

  return (
    <SheetBody>
      {SORT_OPTIONS.map((option) => (
        <SheetOption
          isSelected={option.value === current}
          key={option.value}
          label={option.label}
          onPress={() => sort(option)}
        />
      ))}
    </SheetBody>
  );
}
