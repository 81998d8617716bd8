/*
 * Previews the first saved list with its name, item count, a button and a round picture. The outer
 * component finds the list and derives the picture's diameter from the window, because that number
 * sizes both the picture and the room kept free while the lists load. The inner one opens the list
 * by its id and reports the view if the opener's result allows it.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { useAppSelector } from '@/core/store/hooks';
import { useRead } from '@/core/store/useRead';
import { savedListViewEvent } from '@/features/saved-lists/events';
import { useSavedListOpener } from '@/features/saved-lists/lists/useSavedListOpener';
import type { SavedListModel } from '@/features/saved-lists/models';
import { getSavedLists } from '@/features/saved-lists/operations';
import { selectFirstSavedListId, selectSavedList } from '@/features/saved-lists/selectors';
import { Picture } from '@/platform/Picture';
import { SmallButton } from '@/ui/buttons/SmallButton';
import { ICON_SIZES } from '@/ui/icons/IconWrapper';
import { KeptRoom } from '@/ui/screens/KeptRoom';
import { useLineLimit } from '@/ui/text/useLineLimit';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/**
 * Shared by the circle's style and the height sum below, so the two stay in step when the border
 * changes.
 */
const BORDER = 1;

/** The customer's first saved list. */
export function AccountSavedListRowPreview() {
  // Both selectors run on the same state, so the id and the list looked up with it belong
  // together.
  const list = useAppSelector((state) => selectSavedList(state, selectFirstSavedListId(state)));
  const { isSettled } = useRead(getSavedLists, undefined);
  const diameter = useWindowDimensions().width / 4;
  // Adds the border and the row's vertical padding, each above and below the picture. In a window
  // 400 wide the diameter is 100, so the height is 102 plus twice `Spacing.X3`. A change to the
  // row's `paddingVertical` has to be made here too.
  const height = diameter + 2 * (BORDER + Spacing.X3);
  return (
    <KeptRoom awaited={!isSettled && height}>
      {list && <ListPreview diameter={diameter} list={list} />}
    </KeptRoom>
  );
}

function ListPreview({ list, diameter }: { list: SavedListModel; diameter: number }) {
  const lines = useLineLimit();
  const openList = useSavedListOpener();
  // Renamed because the list's own `name` is taken from `list` on the next line.
  const { name: screen } = useRoute();
  const { id, name, itemCount, itemsPreview } = list;
  function open() {
    // The event follows the opener's result, so a press that it answers with a falsy value isn't
    // counted as a view.
    if (openList(id)) savedListViewEvent(name, screen);
  }
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text maxFontSizeMultiplier={1.25} numberOfLines={lines} style={styles.name}>
          {`${name} (${itemCount} Items)`}
        </Text>
        <SmallButton onPress={open} title="View List" />
      </View>
      <View style={styles.picture}>
        <View style={styles.circle}>
          <Picture
            alt="SavedList Preview"
            source={ImageUtility.getImage(itemsPreview[0]?.imageUrl)}
            style={{ width: diameter, aspectRatio: 1, objectFit: 'cover' }}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * Texts and picture share the width left by padding and gap at two to one. `overflow: 'hidden'`
 * cuts the square picture to the rounded border; without it the corners would stick out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.X4,
    paddingLeft: Spacing.GUTTER_TEXT,
    // Aligns the image with the one of the last order.
    paddingRight: Spacing.X4 + ICON_SIZES.MD + Spacing.X3,
    paddingVertical: Spacing.X3,
  },
  texts: { flex: 2, gap: Spacing.X3 },
  name: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD },
  picture: { flex: 1, alignItems: 'center' },
  circle: {
    borderColor: Colors.GRAY_300,
    borderRadius: 100,
    borderWidth: BORDER,
    overflow: 'hidden',
  },
});
