/*
 * Draws one picker for each attribute group of the product in context, in the order of the store.
 * Groups with the display type `THUMBNAIL` get pictures, and the rest get blocks.
 */
import { StyleSheet, View } from 'react-native';
import { useProductIdSelector } from '@/features/products/ProductIdContext';
import {
  displayTypeOf,
  selectVariantAttributeGroupIds,
} from '@/features/variants/choices/attributeGroups';
import { VariantAttributeBlocksContainer } from '@/features/variants/pickers/VariantAttributeBlocksContainer';
import { VariantAttributeThumbnails } from '@/features/variants/pickers/VariantAttributeThumbnails';
import { Spacing } from '@/ui/theme/spacing';

/**
 * Shows all values at once, because pickers that open a sheet can't be used inside another sheet.
 */
export function CTLVariantAttributes() {
  // The product id comes from the surrounding context, so inside a look this reads the copy kept
  // for the look.
  const groupIds = useProductIdSelector(selectVariantAttributeGroupIds);
  // `hasSeeAll` is off for thumbnails for the reason given above.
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
