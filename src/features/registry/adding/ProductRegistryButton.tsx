/*
 * Draws the button that saves a product's selected variant to a registry. With a variant selected,
 * a press opens the sheet in which a registry and quantity are chosen; without one, it asks for
 * the missing options. The store tells whether an addition is pending and whether the variant is
 * already saved, and these drive the spinner, colour and label.
 */
import { use } from 'react';
import { useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { ProductIdContext, useProductIdSelector } from '@/features/products/ProductIdContext';
import { useAskForOptions } from '@/features/products/useAskForOptions';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import {
  selectAccountRegistries,
  selectIsPendingAddRegistryItem,
  selectIsSavedInAnyRegistry,
  useIsWishlist,
} from '../selectors';
import { nounOf } from '../texts';
import { RegistrySheet } from './RegistrySheet';

/** Adds the selected variant of a product to one of the shopper's registries. */
export function ProductRegistryButton() {
  const { showSheet, openSheet, closeSheet } = useSheet();
  // Falsy until a valid variant is selected. The sheet can only be opened with an id, as `onPress`
  // below picks between the two actions.
  const variantId = useProductIdSelector(selectValidSelectedVariantId);
  const askForOptions = useAskForOptions(use(ProductIdContext));
  const isPending = useParametricSelector(selectIsPendingAddRegistryItem, variantId);
  // True if at least one registry holds the variant. The label then reads "Added", but a press
  // still opens the sheet, so the variant can go into another registry too.
  const isSaved = useParametricSelector(selectIsSavedInAnyRegistry, variantId);
  // The first registry alone decides the noun in the label. A shopper without registries has no
  // first one, hence the optional access.
  const [first] = useAppSelector(selectAccountRegistries);
  const noun = nounOf(useIsWishlist(first?.registryType));
  // Undefined leaves the button its own colours.
  const savedColor = isSaved ? Colors.GREEN : undefined;
  return (
    <>
      <GlobalButton
        borderColor={savedColor}
        fontSize={16}
        isLoading={isPending}
        onPress={variantId ? openSheet : askForOptions}
        renderIcon={isPending ? (color) => <LoadingIndicator color={color} size={16} /> : undefined}
        textColorOverride={savedColor}
        title={`${isSaved ? 'Added' : 'Add'} to ${noun}`}
        variant="tertiary"
      />
      {showSheet && <RegistrySheet onClose={closeSheet} variantId={variantId} />}
    </>
  );
}
