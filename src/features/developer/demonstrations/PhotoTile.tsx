/*
 * Draws one chosen photo as a square with a remove button on its corner. The tile doesn't remove
 * anything itself: it calls `onRemove`, and the parent owns the list.
 */
import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Colors } from '@/ui/theme/colors';
import { hitSlop } from '@/ui/theme/spacing';

interface PhotoTileProps {
  base64: string;
  onRemove: () => void;
}

/** A fifth of a row. */
export function PhotoTile({ base64, onRemove }: PhotoTileProps) {
  const { width } = useWindowDimensions();
  // Covers the photo with a spinner while it loads. `onLoadEnd` runs after success and failure
  // alike, so the cover doesn't stay on a broken image.
  const [isLoading, setIsLoading] = useState(false);
  // 144 is the space between: 24 of margin for each of five tiles, plus 24 around the parent's
  // row. A window 394 wide gives tiles of 50.
  const size = (width - 144) / 5;

  return (
    <View style={[styles.tile, { width: size, height: size }]}>
      <Image
        onLoadEnd={() => setIsLoading(false)}
        onLoadStart={() => setIsLoading(true)}
        source={{ uri: `data:image/gif;base64,${base64}` }}
        style={StyleSheet.absoluteFill}
      />
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, styles.loading]}>
          <LoadingIndicator />
        </View>
      )}
      <Tappable
        accessibilityLabel="Remove photo"
        accessibilityRole="button"
        hitSlop={hitSlop(8)}
        onPress={onRemove}
        style={styles.remove}
      >
        <Icons.Close color={Colors.WHITE} size={18} />
      </Tappable>
    </View>
  );
}

/**
 * The remove button is moved outwards by 12, as far as the tile's margin reaches.
 */
const styles = StyleSheet.create({
  tile: { margin: 12 },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.WHITE },
  remove: {
    position: 'absolute',
    top: -12,
    right: -12,
    padding: 5,
    borderRadius: 24,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
});
