/*
 * Renders a star button that switches an item's most wanted mark. The star keeps no state of its
 * own: a tap dispatches updateRegistryItem with the opposite value, and the icon changes when a
 * new item prop arrives. Either outcome is reported in a toast.
 */
import { StyleSheet } from 'react-native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import type { RegistryItemModel } from '../../models';
import { updateRegistryItem } from '../../operations';
import { selectIsPendingItemId } from '../../selectors';

interface MostWantedStarProps {
  item: RegistryItemModel;
  registryId: string;
}

/** Lets the owner mark an item as most wanted. */
export function MostWantedStar({ item, registryId }: MostWantedStarProps) {
  const dispatch = useAppDispatch();
  const { id: itemId, isMostWanted, name } = item;
  // While this item has an update pending, the button is disabled and faded. Otherwise a second
  // tap could send the same value again, because it is derived from the item as last rendered.
  const isPending = useParametricSelector(selectIsPendingItemId, itemId);

  const toggle = () =>
    dispatch(
      updateRegistryItem({
        payload: { registryId, itemId, updates: { isMostWanted: !isMostWanted } },
        // isMostWanted is still the value from before the tap, since the closure captured it. If
        // it was true, the update sent false, so "removed from" is the right text.
        onSuccess: () =>
          dispatch(successToast(`Item ${isMostWanted ? 'removed from' : 'added to'} Most Wanted`)),
        onError: (reason) =>
          dispatch(failureToast(reason || 'Unable to update item. Please try again.')),
      }),
    );

  return (
    <IconButton
      aria-valuetext={name}
      disabled={isPending}
      label={isMostWanted ? 'Remove from Most Wanted' : 'Add to Most Wanted'}
      onPress={toggle}
      style={[styles.star, isPending && styles.faint]}
    >
      <Icons.Star
        color={Colors.SWATCH_PURPLE}
        fillType={isMostWanted ? 'full' : 'empty'}
        size={26}
      />
    </IconButton>
  );
}

/**
 * Absolute positioning takes the star out of the card's layout, so it lies over the image without
 * moving the other content.
 */
const styles = StyleSheet.create({
  star: { position: 'absolute', top: Spacing.X2, left: 6 },
  faint: { opacity: 0.3 },
});
