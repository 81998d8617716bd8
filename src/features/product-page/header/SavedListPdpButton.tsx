import { useParametricSelector } from '@/core/store/hooks';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectIsSaved } from '@/features/saved-lists/selectors';
import { useSavedListButton } from '@/features/saved-lists/useSavedListButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';

export function SavedListPdpButton({ productId }: { productId: string }) {
  const saveToList = useSavedListButton(productId);
  const variantId = useParametricSelector(selectValidSelectedVariantId, productId);
  const isSaved = useParametricSelector(selectIsSaved, variantId);
  return (
    <IconButton label="SavedList" onPress={saveToList}>
      <Icons.Heart color={Colors.BRAND_PRIMARY} isFull={isSaved} size={24} />
    </IconButton>
  );
}
