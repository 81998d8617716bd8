/*
 * Lists the values of one attribute, either as color swatches or as rows in a scroll area of
 * limited height. For some attributes a search bar narrows the rows: the values feed a fuse list,
 * and that list and the search text give the matches. Choosing an item is passed up through
 * refine, as nothing is dispatched here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { Spacing } from '@/ui/theme/spacing';
import {
  createSelectAlgoliaFilterSection,
  selectAlgoliaRefinementsFuseList,
  selectTransformAlgoliaFuseList,
} from '../state/filterSections';
import { useSearchSelector } from '../state/OwnSearch';
import { AlgoliaFilterSectionPressable } from './AlgoliaFilterSectionPressable';
import { filterNameHelper } from './filterNameHelper';

/**
 * Must be in lower case, since they are compared with the lowercased attribute.
 */
const ATTRIBUTES_WITH_SEARCH = ['brand', 'attributes.team'];
const LONGEST_SEARCH = 25;
/**
 * In a window 800 high, the list grows to at most 240 and then scrolls.
 */
const SHARE_OF_WINDOW = 0.3;

interface AlgoliaFilterSectionBodyProps {
  attribute: string;
  refine: (label: string) => void;
}

export function AlgoliaFilterSectionBody({ attribute, refine }: AlgoliaFilterSectionBodyProps) {
  const { height } = useWindowDimensions();
  const [searchValue, setSearchValue] = useState('');
  // React calls the function once, on mount, so each mounted section keeps a selector of its own
  // across renders.
  const [selectValues] = useState(createSelectAlgoliaFilterSection);
  const values = useSearchSelector((state, id) => selectValues(state, attribute, id));
  const fuseList = useParametricSelector(selectAlgoliaRefinementsFuseList, values);
  const matches = useParametricSelector(selectTransformAlgoliaFuseList, { fuseList, searchValue });

  const key = attribute.toLowerCase();
  const isColor = key.includes('refinementcolor');
  // With an empty search text the matches are ignored and all values are shown.
  const items = (searchValue ? matches : values).map((item) => (
    <AlgoliaFilterSectionPressable
      isColor={isColor}
      item={item}
      key={item.label}
      onPress={refine}
    />
  ));

  // Swatches wrap over several lines and have neither a search bar nor a scroll area of their own.
  if (isColor) return <View style={styles.swatches}>{items}</View>;
  return (
    <>
      {ATTRIBUTES_WITH_SEARCH.includes(key) && (
        <SearchBar
          autoFocus={false}
          onChange={({ nativeEvent }) => setSearchValue(nativeEvent.text.slice(0, LONGEST_SEARCH))}
          onPressClearSearch={() => setSearchValue('')}
          placeholder={`Search for ${filterNameHelper(attribute)}`}
          value={searchValue}
        />
      )}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        style={{ maxHeight: height * SHARE_OF_WINDOW }}
      >
        {items}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  swatches: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -Spacing.X1 },
});
