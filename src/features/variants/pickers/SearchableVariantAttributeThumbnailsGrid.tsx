/*
 * Shows the values of a group in a wrapping grid, split by price, below a search field. The typed
 * text is local state, and each change filters the groups from the store again while rendering, so
 * clearing the text brings back the full grid. A tap on a thumbnail goes through the thumbnail's
 * own hook, not through this component.
 */
import { use, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { capitalizeFirstLetter } from '@/core/text/capitalize';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectVariantAttributesMap } from '../choices/attributeValues';
import { findThumbnails, selectThumbnailGroups } from '../choices/thumbnailGroups';
import type { GroupProps } from './groupProps';
import { PickerFrame } from './parts/PickerFrame';
import { PriceGroupView } from './parts/PriceGroupView';
import { useNumberOfThumbnails } from './parts/useNumberOfThumbnails';
import { useVariantAttributeGroup } from './useVariantAttributeGroup';
import { VariantAttributeThumbnail } from './VariantAttributeThumbnail';

/**
 * Split evenly into the left and right padding of the grid, 15 each.
 */
const ROOM_AROUND = 30;
/**
 * The room for all gaps of a row together. A single gap is a quarter of it, 4, so a row of up to
 * five thumbnails fits; a sixth would need 20 and wrap.
 */
const ROOM_BETWEEN = 16;

/** All colors or flavors by price, with a search by name. */
export function SearchableVariantAttributeThumbnailsGrid({ variantAttributeGroupId }: GroupProps) {
  const productId = use(ProductIdContext);
  const [searchText, setSearchText] = useState('');
  const { name, chosen } = useVariantAttributeGroup(variantAttributeGroupId);
  const values = useParametricSelector(selectVariantAttributesMap, productId);
  const groups = useParametricSelector(selectThumbnailGroups, {
    productId,
    attributeType: variantAttributeGroupId,
  });
  // An empty result shows the "No matching" line, but not while the search holds nothing but
  // spaces.
  const found = findThumbnails(groups, values, searchText);
  const count = useNumberOfThumbnails();
  // On a window 390 wide with 4 in a row, each gets (390 - 30 - 16) / 4 = 86. Four of them and
  // three gaps of 4 take 356 of the 360 between the paddings.
  const width = (useWindowDimensions().width - ROOM_AROUND - ROOM_BETWEEN) / count;
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchBar
          autoFocus={false}
          onChange={({ nativeEvent }) => setSearchText(nativeEvent.text)}
          onPressClearSearch={() => setSearchText('')}
          placeholder={`Search ${capitalizeFirstLetter(name.toLowerCase())}...`}
          value={searchText}
        />
      </View>
      <PickerFrame chosen={chosen} name={name}>
        {found.map(({ key, label, valueIds }) => (
          <PriceGroupView key={key} label={label}>
            <View style={styles.grid}>
              {valueIds.map((id) => (
                <VariantAttributeThumbnail key={id} variantAttributeId={id} width={width} />
              ))}
            </View>
          </PriceGroupView>
        ))}
      </PickerFrame>
      {searchText.trim() !== '' && found.length === 0 && (
        <Text maxFontSizeMultiplier={1.5} role="status" style={styles.nothing}>
          {`No matching ${name.toLowerCase()} found`}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.X4 },
  search: { marginHorizontal: Spacing.GUTTER },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: ROOM_BETWEEN / 4,
    rowGap: Spacing.X3,
    paddingHorizontal: ROOM_AROUND / 2,
  },
  nothing: { ...BodyTextStyles.medium, color: Colors.GRAY_500, textAlign: 'center' },
});
