import { Pressable } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { selectValidSelectedVariantId } from '@/features/products/details/chosenVariant';
import { selectIsSaved } from '@/features/saved-lists/selectors';
import { useSavedListButton } from '@/features/saved-lists/useSavedListButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { ICON_HIT_SLOP } from '@/ui/theme/spacing';

export function SavedListPdpButton({ productId }: { productId: string }) {
  const saveToList = useSavedListButton(productId);
  const variantId = useParametricSelector(selectValidSelectedVariantId, productId);
  const isSaved = useParametricSelector(selectIsSaved, variantId);
  return (
    <Pressable
      accessibilityLabel="SavedList"
      accessibilityRole="button"
      hitSlop={ICON_HIT_SLOP}
      onPress={saveToList}
    >
      <Icons.Heart color={Colors.BRAND_PRIMARY} isFull={isSaved} size={24} />
    </Pressable>
  );
}
