/*
 * Reduces a list of swatch addresses to its distinct colors and draws them as small ringed
 * circles. The count of distinct colors, not the length of the list, decides whether the row
 * appears and whether it ends with a plus sign.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/Picture';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

export const VARIANT_THUMBNAIL_SIZE = 16;
export const VARIANT_THUMBNAIL_IMAGE_SIZE = 48;

/**
 * Four colors give three swatches and a plus sign; exactly three give no sign.
 */
const MOST_SHOWN = 3;

interface ProductCardVariantThumbnailsProps {
  hasSwatches: boolean;
  swatches?: (string | null)[];
}

/** The first colors of a product, with a sign if there are more. Hidden if there is only one. */
export function ProductCardVariantThumbnails({
  hasSwatches,
  swatches = [],
}: ProductCardVariantThumbnailsProps) {
  // The set keeps the first of each address in order, so the addresses can serve as React keys.
  // Here a, b, a becomes a, b, while a, a becomes a single color and the row is hidden.
  const colors = [...new Set(swatches)].filter((address) => address !== null);
  if (!hasSwatches || colors.length < 2) return null;
  return (
    <View style={styles.row}>
      {colors.slice(0, MOST_SHOWN).map((uri) => (
        <View key={uri} style={styles.ring}>
          <Picture source={{ uri }} style={styles.swatch} />
        </View>
      ))}
      {colors.length > MOST_SHOWN && (
        <View style={[styles.ring, styles.more]}>
          <Icons.Plus color={Colors.NEUTRAL_DARKEST} size={20} />
        </View>
      )}
    </View>
  );
}

/**
 * 16 + 6 = 22. The border takes 1 on each side, which leaves 20 inside: room for the plus icon, or
 * a swatch with a gap of 2 around it.
 */
const RING_SIZE = VARIANT_THUMBNAIL_SIZE + 6;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.X1 },
  ring: {
    width: RING_SIZE,
    height: RING_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.NEUTRAL_DARKER,
    borderRadius: RING_SIZE / 2,
    borderWidth: 1,
  },
  swatch: {
    width: VARIANT_THUMBNAIL_SIZE,
    height: VARIANT_THUMBNAIL_SIZE,
    borderRadius: VARIANT_THUMBNAIL_SIZE / 2,
  },
  more: { borderColor: Colors.NEUTRAL_DARKEST },
});
