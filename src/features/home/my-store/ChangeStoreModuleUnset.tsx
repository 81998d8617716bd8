/*
 * Draws a row that opens the store finder. It shares `storeRow` with the toggle of the expandable
 * box, so the page doesn't jump when one replaces the other.
 */
import { StyleSheet, Text } from 'react-native';
import { useStoreFinder } from '@/features/stores/find/useStoreFinder';
import { Pressable } from '@/platform/Pressable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { FONT_FAMILY } from '@/ui/theme/type';
import { storeRow } from './storeRow';

/** Shown to shoppers who haven't selected a store. */
export const ChangeStoreModuleUnset = () => (
  <Pressable
    accessibilityRole="button"
    onPress={useStoreFinder({ isChangeMyStore: true })}
    style={({ pressed }) => [storeRow, pressed && styles.pressed]}
  >
    <Text style={styles.text}>Select A Store</Text>
    <Icons.Chevron color={Colors.BRAND_PRIMARY} direction="right" size={20} />
  </Pressable>
);

/**
 * `pressed` follows `storeRow` in the list of styles, so its gray replaces the white. The text's
 * `flex: 1` pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  pressed: { backgroundColor: Colors.GRAY_100 },
  text: {
    flex: 1,
    color: Colors.TEXT,
    fontFamily: FONT_FAMILY.ROBOTO_CONDENSED.BOLD,
    fontSize: 16,
    letterSpacing: 1.05,
    lineHeight: 18,
    textTransform: 'uppercase',
  },
});
