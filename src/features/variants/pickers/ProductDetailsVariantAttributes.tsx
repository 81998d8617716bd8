/*
 * Lists the attribute groups of the product in the order of the selector and gives each the picker
 * that fits its display type: boxes, a dropdown or round pictures. The number of colors is counted
 * once here and handed down, as it changes what a picture group offers.
 */
import { StyleSheet, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { Spacing } from '@/ui/theme/spacing';
import {
  displayTypeOf,
  selectNumberOfVariantColors,
  selectVariantAttributeGroupIds,
} from '../choices/attributeGroups';
import type { GroupProps } from './groupProps';
import { VariantAttributeBlocksContainer } from './VariantAttributeBlocksContainer';
import { VariantAttributeDropdown } from './VariantAttributeDropdown';
import { VariantAttributeThumbnails } from './VariantAttributeThumbnails';

/** With this many colors, a list of names is easier to use than pictures. */
const MANY_COLORS = 10;

/** The pickers for a product's attributes. */
export function ProductDetailsVariantAttributes() {
  const groupIds = useProductIdSelector(selectVariantAttributeGroupIds);
  const hasManyColors = useProductIdSelector(selectNumberOfVariantColors) >= MANY_COLORS;
  return (
    <View style={styles.groups}>
      {groupIds.map((id) => (
        <GroupPicker hasManyColors={hasManyColors} key={id} variantAttributeGroupId={id} />
      ))}
    </View>
  );
}

/**
 * Takes `hasManyColors` out of the props, so that the rest can be spread onto the pickers as plain
 * group props.
 */
function GroupPicker({ hasManyColors, ...group }: GroupProps & { hasManyColors: boolean }) {
  switch (displayTypeOf(group.variantAttributeGroupId)) {
    case 'BLOCK':
      return <VariantAttributeBlocksContainer {...group} />;
    case 'DROPDOWN':
      return <VariantAttributeDropdown {...group} />;
    // With 9 colors there are just the pictures. From 10 on, the pictures get a "See all" button
    // and a dropdown for the same group follows them.
    default:
      return (
        <>
          <VariantAttributeThumbnails {...group} hasSeeAll={hasManyColors} />
          {hasManyColors && <VariantAttributeDropdown {...group} />}
        </>
      );
  }
}

const styles = StyleSheet.create({ groups: { gap: Spacing.X3, marginTop: Spacing.X3 } });
