/*
 * Shows one list as a row with a picture, its name, its number of items and a button to add the
 * product. The row reads all of this from the store by its two ids and keeps no state of its own,
 * so it changes from Add to a spinner and then to Added as the operation proceeds. The press
 * itself is left to the parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { useParametricSelector } from '@/core/store/hooks';
import { countOf } from '@/core/text/countOf';
import { Picture } from '@/platform/Picture';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import {
  selectIsItemInSpecificSavedList,
  selectIsPendingSavedListId,
  selectSavedList,
} from '../selectors';

interface SavedListSheetRowItemProps {
  savedListId: string;
  productId: string;
  /**
   * Called whatever the state of the row is, also when the product is already in the list.
   */
  onPressAdd: () => void;
}

/** A list that a product can be saved to, or that already contains it. */
export function SavedListSheetRowItem({
  savedListId,
  productId,
  onPressAdd,
}: SavedListSheetRowItemProps) {
  const lines = useLineLimit();
  const list = useParametricSelector(selectSavedList, savedListId);
  // Pending is looked up by list alone, so the spinner belongs to the row of that list. Whether
  // the product is in it needs both ids.
  const isPending = useParametricSelector(selectIsPendingSavedListId, savedListId);
  const isAdded = useParametricSelector(selectIsItemInSpecificSavedList, {
    savedListId,
    productId,
  });
  // The list can disappear from the store while the row is still mounted, for example when a
  // reload shows that it was deleted on another phone. All hooks have to run before this return.
  if (!list) return null;

  const { name, itemCount, itemsPreview } = list;
  // The spinner comes first, so a list that already has the product still shows that it is busy.
  // The button gets this function only if the list is pending or has the product, and otherwise
  // shows no icon.
  const icon = (color: string) =>
    isPending ? (
      <LoadingIndicator color={color} size={20} />
    ) : (
      <Icons.Check color={color} size={22} />
    );
  return (
    <View style={styles.row}>
      <SavedListSheetRowItemImage address={itemsPreview[0]?.imageUrl} />
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={lines} style={styles.name}>
          {name || 'Not named'}
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={styles.count}>
          {countOf(itemCount, 'item')}
        </Text>
      </View>
      <View style={styles.button}>
        <GlobalButton
          aria-valuetext={name}
          isLoading={isPending}
          onPress={onPressAdd}
          renderIcon={isPending || isAdded ? icon : undefined}
          title={isAdded ? 'Added' : 'Add'}
          variant="small"
        />
      </View>
    </View>
  );
}

/** The image of the list's first item, or a heart if the list is empty. */
const SavedListSheetRowItemImage = ({ address }: { address?: string }) =>
  address ? (
    <Picture source={ImageUtility.getImage(address)} style={styles.picture} />
  ) : (
    <View style={[styles.picture, styles.noPicture]}>
      <Icons.Heart color={Colors.GRAY_350} />
    </View>
  );

/**
 * The heart reuses the size of `picture`, so the names line up whether or not a list has an image.
 * The texts take the free width and push the buttons to the right edge, where `minWidth` keeps Add
 * and Added from differing in width as long as both fit into it.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X3,
    minHeight: 72,
    paddingVertical: Spacing.X2,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
  },
  picture: { width: 64, height: 50 },
  noPicture: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.GRAY_100 },
  texts: { flex: 1 },
  name: { ...BodyTextStyles.medium, color: Colors.TEXT },
  count: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  button: { minWidth: 96 },
});
