/*
 * Draws one picker for each attribute group of the product in the surrounding `ProductIdContext`.
 * Groups with the display type `THUMBNAIL` get thumbnails, with `hasSeeAll` turned off, and every
 * other type falls back to blocks. The pickers receive only a group id, so the choice itself
 * doesn't pass through this component.
 */
import { StyleSheet, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import { Spacing } from '@/ui/theme/spacing';
import { displayTypeOf, selectVariantAttributeGroupIds } from '../choices/attributeGroups';
import { VariantAttributeBlocksContainer } from '../pickers/VariantAttributeBlocksContainer';
import { VariantAttributeThumbnails } from '../pickers/VariantAttributeThumbnails';

/**
 * Shows all values at once, because pickers that open a sheet can't be used inside another sheet.
 */
export function CTLVariantAttributes() {
  const groupIds = useProductIdSelector(selectVariantAttributeGroupIds);
  return (
    <View style={styles.groups}>
      {groupIds.map((id) =>
        displayTypeOf(id) === 'THUMBNAIL' ? (
          <VariantAttributeThumbnails hasSeeAll={false} key={id} variantAttributeGroupId={id} />
        ) : (
          <VariantAttributeBlocksContainer key={id} variantAttributeGroupId={id} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ groups: { gap: Spacing.X3 } });
