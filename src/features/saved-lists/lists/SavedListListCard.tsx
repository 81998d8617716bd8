/*
 * Draws one list as a card that opens the list, with a separate button for sharing it. The card
 * gets only an id and reads the list from the store, so it follows changes to the name, count and
 * preview by itself. Opening goes through the shared opener, which starts the load and the
 * navigation, and the view event depends on its result. Sharing reports an event and then shows a
 * sheet that this card holds.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { useParametricSelector } from '@/core/store/hooks';
import { countOf } from '@/core/text/countOf';
import { Picture } from '@/platform/Picture';
import { IconButton } from '@/ui/buttons/IconButton';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { useSheet } from '@/ui/sheets/useSheet';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { savedListShareEvent, savedListViewEvent } from '../events';
import type { SavedListItemPreviewModel } from '../models';
import { selectSavedList } from '../selectors';
import { SavedListShareSheet } from '../sharing/SavedListShareSheet';
import { useSavedListOpener } from './useSavedListOpener';

/**
 * Used for both the requested image and its box, so the two can't drift apart.
 */
const IMAGE_SIZE = 90;
/**
 * The numbers serve only as keys. An empty list shows five hearts in place of images.
 */
const PLACEHOLDERS = [1, 2, 3, 4, 5];

/** A list with its name and images of some items. */
export function SavedListListCard({ savedListId }: { savedListId: string }) {
  const openList = useSavedListOpener();
  const { name: screen } = useRoute();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const list = useParametricSelector(selectSavedList, savedListId);
  // The id can outlive its list in the store, for example around a deletion. This return has to
  // stay below the hooks, which must run in the same order on every render.
  if (!list) return null;

  const { name, itemCount, itemsPreview } = list;
  // The opener returns false for a quick second tap, so a double tap reports one view and not two.
  function open() {
    if (openList(savedListId)) savedListViewEvent(name, screen);
  }
  // Reports the stored name, which can be empty even though the card then shows "My Saved Items".
  // The event counts the opening of the sheet, not a completed share.
  function share() {
    savedListShareEvent(name);
    openSheet();
  }

  return (
    <View style={styles.card}>
      <Tappable accessibilityRole="button" onPress={open} style={styles.list}>
        <View style={styles.header}>
          <Text maxFontSizeMultiplier={1.5} numberOfLines={2} style={styles.name}>
            {name || 'My Saved Items'}
          </Text>
          <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" />
        </View>
        <View style={styles.images}>
          {itemsPreview.map((item, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a product can be in a list twice
            <SavedListListImagePreview imageSize={IMAGE_SIZE} item={item} key={at} />
          ))}
          {itemsPreview.length === 0 &&
            PLACEHOLDERS.map((place) => (
              <SavedListListImagePreview imageSize={IMAGE_SIZE} key={place} />
            ))}
        </View>
        <Text maxFontSizeMultiplier={1.5} style={styles.count}>
          {countOf(itemCount, 'Item')}
        </Text>
      </Tappable>
      {itemCount > 0 && (
        <IconButton
          label={`Share ${name || 'My Saved Items'}`}
          onPress={share}
          style={styles.share}
        >
          <Icons.Share size={24} />
        </IconButton>
      )}
      {showSheet && <SavedListShareSheet onClose={closeSheet} savedListId={savedListId} />}
    </View>
  );
}

interface SavedListListImagePreviewProps {
  /**
   * Left out for the placeholders. An item with an empty `imageUrl` ends up with the same heart.
   */
  item?: SavedListItemPreviewModel;
  imageSize: number;
}

/** Shows a heart if there is no image. */
const SavedListListImagePreview = ({ item, imageSize }: SavedListListImagePreviewProps) => (
  <View style={[styles.image, { width: imageSize, height: imageSize }]}>
    {item?.imageUrl ? (
      <Picture
        alt={item.name}
        source={ImageUtility.getImage(item.imageUrl, imageSize)}
        style={{ width: imageSize, height: imageSize }}
      />
    ) : (
      <Icons.Heart color={Colors.GRAY_300} size={40} />
    )}
  </View>
);

/**
 * `share` lies over the corner of the card but is drawn beside the tappable area, not in it, so
 * pressing it doesn't open the list too. `card` has to contain both for the absolute position to
 * refer to it.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacing.X4, backgroundColor: Colors.WHITE },
  list: { gap: Spacing.X3, padding: Spacing.GUTTER },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  name: { ...HeadingTextStyles.title4, flex: 1, color: Colors.TEXT },
  /** Images that don't fit are cut off. */
  images: { flexDirection: 'row', gap: Spacing.X2, overflow: 'hidden' },
  image: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.GRAY_100 },
  count: { ...BodyTextStyles.small, color: Colors.TEXT_SUBTLE },
  share: { position: 'absolute', right: Spacing.GUTTER, bottom: Spacing.GUTTER },
});
