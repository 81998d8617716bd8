import { StyleSheet, Text } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PressableWrapper } from '@/ui/buttons/PressableWrapper';
import { RowWrapper } from '@/ui/buttons/RowWrapper';
import { Icons } from '@/ui/icons/Icons';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { SORT_OPTIONS, type SortOption } from '../query/sorting';
import { sortByFilterEvent } from '../state/events';
import { sortByAlgoliaProducts } from '../state/operations';
import { selectAlgoliaCurrentSortByOption } from '../state/selectors';
import { HeaderButton } from './HeaderButton';

/** The button that opens the sort orders. */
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

function ProductListSortOptions({ requestClose }: { requestClose: () => void }) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(selectAlgoliaCurrentSortByOption);

  function sort({ label, value }: SortOption) {
    sortByFilterEvent(label);
    dispatch(sortByAlgoliaProducts(value));
    requestClose();
  }

  return (
    <SheetBody>
      {SORT_OPTIONS.map((option) => (
        <ProductListSortOptionItem
          isSelected={option.value === current}
          key={option.value}
          onPress={() => sort(option)}
          option={option}
        />
      ))}
    </SheetBody>
  );
}

interface ProductListSortOptionItemProps {
  option: SortOption;
  isSelected: boolean;
  onPress: () => void;
}

const ProductListSortOptionItem = ({
  option: { label },
  isSelected,
  onPress,
}: ProductListSortOptionItemProps) => (
  <RowWrapper>
    <PressableWrapper
      accessibilityLabel={label}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      onPress={onPress}
      style={styles.option}
    >
      <Text maxFontSizeMultiplier={1.5} style={[styles.label, isSelected && styles.selected]}>
        {label}
      </Text>
      {isSelected && <Icons.Check color={Colors.BRAND_PRIMARY} size={20} />}
    </PressableWrapper>
  </RowWrapper>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingHorizontal: Spacing.GUTTER_TEXT,
  },
  label: { ...BodyTextStyles.medium, color: Colors.TEXT },
  selected: { color: Colors.BRAND_PRIMARY },
});
