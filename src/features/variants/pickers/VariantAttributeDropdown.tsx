/*
 * Shows the current choice in a button that opens a sheet with a row for each value of the group.
 * Rows change the choice themselves and then call the sheet's close function, after which
 * `closeSheet` unmounts the sheet.
 */
import { use } from 'react';
import { useParametricSelector } from '@/core/store/hooks';
import { selectSelectedVariantValueIsAvailable } from '@/features/products/details/variantSelectors';
import { ProductIdContext } from '@/features/products/ProductIdContext';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { useSheet } from '@/ui/sheets/useSheet';
import type { GroupProps } from './groupProps';
import { DropdownButton } from './parts/DropdownButton';
import { useVariantAttributeGroup } from './useVariantAttributeGroup';
import { VariantAttributeRow } from './VariantAttributeRow';

/** A picker that shows the values of a group as a list in a sheet. */
export function VariantAttributeDropdown({ variantAttributeGroupId }: GroupProps) {
  const productId = use(ProductIdContext);
  const { name, chosen, variantAttributesIds } = useVariantAttributeGroup(variantAttributeGroupId);
  const isAvailable = useParametricSelector(selectSelectedVariantValueIsAvailable, [
    productId,
    variantAttributeGroupId,
  ]);
  const { showSheet, openSheet, closeSheet } = useSheet();
  // An unavailable "9" reads "9 (not available)". Without a choice this text would start with a
  // blank name, so `chosen` is tested again below and the button asks for a choice instead.
  const choice = isAvailable ? chosen : `${chosen} (not available)`;
  return (
    <>
      <DropdownButton
        openSheet={openSheet}
        placeholder={chosen ? choice : `Select ${name}`}
        title={name.toLowerCase()}
      />
      {showSheet && (
        <BottomSheet
          onClose={closeSheet}
          renderComponent={(close) => (
            <SheetBody>
              {variantAttributesIds.map((id) => (
                <VariantAttributeRow key={id} onChosen={close} variantAttributeId={id} />
              ))}
            </SheetBody>
          )}
          title={name}
        />
      )}
    </>
  );
}
