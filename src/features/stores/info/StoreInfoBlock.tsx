/*
 * Draws one store as a compact block: its name, its hours and a single action, which is either
 * directions in a map or a change of the shopper's store. The store comes from the state by its
 * id, and the same id goes to StoreHoursComponent, which looks after the hours itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import { openMap } from '@/core/links/openMap';
import { useParametricSelector } from '@/core/store/hooks';
import { IconButton } from '@/ui/buttons/IconButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { fullAddress } from '../detailsSelectors';
import { useStoreFinder } from '../find/useStoreFinder';
import { StoreHoursComponent } from '../hours/StoreHoursComponent';
import { selectStoreById } from '../selectors';

interface StoreInfoBlockProps {
  storeId: string;
  /** Whether to show a link to directions instead of one to change the store. */
  addressOnly?: boolean;
  /**
   * Without a colour, the block stays transparent and shows what lies behind it.
   */
  backgroundColor?: string;
}

/** The name and opening hours of a store. */
export function StoreInfoBlock({
  storeId,
  addressOnly = false,
  backgroundColor,
}: StoreInfoBlockProps) {
  const store = useParametricSelector(selectStoreById, storeId);
  const changeStore = useStoreFinder({ isChangeMyStore: true });
  // This return must stay below both hooks, because React needs the same hooks in the same order
  // on every render. An id that isn't in the state draws nothing, not even the hours.
  if (!store) return null;
  return (
    <View style={[styles.block, { backgroundColor }]}>
      <View style={styles.row}>
        <View style={styles.column}>
          <View style={styles.name}>
            <Icons.Home />
            <Text maxFontSizeMultiplier={1.5} style={styles.title}>
              {store.name}
            </Text>
          </View>
          <StoreHoursComponent storeId={storeId} />
        </View>
        {addressOnly && (
          <IconButton
            label={`Directions to ${store.name}`}
            onPress={() => openMap(`${fullAddress(store)} `)}
            style={styles.map}
          >
            <Icons.Navigation color={Colors.WHITE} size={19} />
          </IconButton>
        )}
      </View>
      {!addressOnly && <TextButton onPress={changeStore} title="Change" />}
    </View>
  );
}

/**
 * The map button is a circle, as its radius of 17 is half of its 34 by 34 size. The column and the
 * title can shrink, so a long name wraps instead of pushing that button out of the row.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.X2, padding: Spacing.GUTTER_TEXT },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { flexShrink: 1, gap: Spacing.X1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2 },
  title: { ...HeadingTextStyles.title4, flexShrink: 1 },
  map: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
});
