/*
 * Shows a group as pictures, one row per price, and can open a sheet with the same values and a
 * search. Both the rows and the sheet read the store by product and group, so a choice made in the
 * sheet shows up here without being passed back.
 */
import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { TextButton } from '@/ui/buttons/TextButton';
import { useSheet } from '@/ui/sheets/useSheet';
import { selectThumbnailGroups } from '../choices/thumbnailGroups';
import { AllThumbnailsSheet } from './AllThumbnailsSheet';
import { PickerFrame } from './parts/PickerFrame';
import { PriceGroupView } from './parts/PriceGroupView';
import { ThumbnailRow } from './parts/ValueRow';
import { useVariantAttributeGroup } from './useVariantAttributeGroup';
import { VariantAttributeThumbnail } from './VariantAttributeThumbnail';

interface VariantAttributeThumbnailsProps {
  variantAttributeGroupId: string;
  /** Whether to offer a sheet with all values and a search. */
  hasSeeAll: boolean;
}

/** A picker that shows colors or flavors as round pictures, with a row for each price. */
export function VariantAttributeThumbnails({
  variantAttributeGroupId,
  hasSeeAll,
}: VariantAttributeThumbnailsProps) {
  const productId = use(ProductIdContext);
  const { name, chosen } = useVariantAttributeGroup(variantAttributeGroupId);
  // Each group carries the ids of its values and a label for its price. The groups become separate
  // rows, so each scrolls on its own once it holds more than four values.
  const groups = useParametricSelector(selectThumbnailGroups, {
    productId,
    attributeType: variantAttributeGroupId,
  });
  // The sheet is mounted while it is open and no longer, so a search typed in it is gone the next
  // time.
  const { showSheet, openSheet, closeSheet } = useSheet();
  return (
    <PickerFrame
      chosen={chosen}
      control={hasSeeAll && <TextButton onPress={openSheet} title="See all" />}
      name={name}
    >
      {groups.map(({ key, label, valueIds }) => (
        <PriceGroupView key={key} label={label}>
          <ThumbnailRow>
            {valueIds.map((id) => (
              <VariantAttributeThumbnail key={id} variantAttributeId={id} />
            ))}
          </ThumbnailRow>
        </PriceGroupView>
      ))}
      {showSheet && (
        <AllThumbnailsSheet
          onClose={closeSheet}
          title={name}
          variantAttributeGroupId={variantAttributeGroupId}
        />
      )}
    </PickerFrame>
  );
}
