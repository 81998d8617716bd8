/*
 * Wraps the searchable grid of a group in a bottom sheet with a title and a close icon. The parent
 * decides when the sheet is mounted and must remove it in `onClose`, as no open or closed state is
 * kept here.
 */
import { useWindowDimensions, View } from 'react-native';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import type { GroupProps } from './groupProps';
import { SearchableVariantAttributeThumbnailsGrid } from './SearchableVariantAttributeThumbnailsGrid';

const SHARE_OF_WINDOW = 0.8;

interface AllThumbnailsSheetProps extends GroupProps {
  title: string;
  onClose: () => void;
}

/** Shows all colors or flavors. The sheet stays open when the shopper chooses one. */
export function AllThumbnailsSheet({
  variantAttributeGroupId,
  title,
  onClose,
}: AllThumbnailsSheetProps) {
  // On a window 800 high this gives 640. A fixed height keeps the sheet from jumping while a
  // search shortens the grid, and `flexShrink` lets it give way where there is less room.
  const height = SHARE_OF_WINDOW * useWindowDimensions().height;
  const paddingBottom = usePaddingBottom();
  return (
    <BottomSheet
      hasCloseIcon
      onClose={onClose}
      renderComponent={() => (
        <View style={{ height, flexShrink: 1 }}>
          <KeyboardAwareScrollView bounces={false} contentContainerStyle={{ paddingBottom }}>
            <SearchableVariantAttributeThumbnailsGrid
              variantAttributeGroupId={variantAttributeGroupId}
            />
          </KeyboardAwareScrollView>
        </View>
      )}
      title={title}
    />
  );
}
