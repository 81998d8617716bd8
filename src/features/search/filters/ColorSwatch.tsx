/*
 * Draws a round swatch from two nested views: an outer ring that marks the selection, and a fill
 * with the color, a texture for camo and a check mark if selected. The color name is the key to
 * everything, so it must match the names in filterColors exactly.
 */
import { Image, StyleSheet, View } from 'react-native';
import { ImageAssets } from '@/core/images/bundled';
import { own } from '@/core/records/own';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { FilterOptionColors, filterOptionColorMap } from './filterColors';

interface ColorSwatchProps {
  /** The name of the color. */
  color: string;
  /**
   * The outer size, ring included. With a width of 44, a padding of 3 and a border of 1 on each
   * side, the fill measures 36.
   */
  width: number;
  /** The space between the ring and the fill. */
  padding?: number;
  isSelected?: boolean;
}

export function ColorSwatch({ color, width, padding = 0, isSelected = false }: ColorSwatchProps) {
  // White needs an outline and a dark check mark, as neither its edge nor a white mark would stand
  // out.
  const isWhite = color === FilterOptionColors.WHITE;
  return (
    <View style={[styles.ring, { width, height: width, padding }, isSelected && styles.selected]}>
      <View
        style={[
          styles.fill,
          { backgroundColor: own(filterOptionColorMap, color) },
          isWhite && styles.outlined,
        ]}
      >
        {color === FilterOptionColors.CAMO && (
          <Image source={ImageAssets.camoSwatch} style={styles.texture} />
        )}
        {isSelected && (
          <Icons.Check color={isWhite ? Colors.BRAND_PRIMARY : Colors.WHITE} size={width / 2} />
        )}
      </View>
    </View>
  );
}

/**
 * The ring has a transparent border when not selected, so that selecting changes its color but not
 * the size of the fill.
 */
const styles = StyleSheet.create({
  ring: { borderColor: Colors.TRANSPARENT, borderRadius: 100, borderWidth: 1 },
  selected: { borderColor: Colors.GRAY_700 },
  fill: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    overflow: 'hidden',
  },
  outlined: { borderColor: Colors.NEUTRAL_DARKER, borderWidth: 1 },
  texture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
