/*
 * Draws one value as a circle that holds its picture, or its name if there is no picture or it
 * fails to load. The diameter comes from the caller or the window, and the picture and the strike
 * line are sized from it. The only state records a failed load; selection and availability come in
 * as props, and presses go straight to the caller.
 */
import { useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { ImageUtility } from '@/core/images/imageSize';
import { imageUriCheck } from '@/features/products/details/images';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { Picture } from '@/platform/Picture';
import { Pressable } from '@/platform/Pressable';
import { SelectedMark } from '@/ui/controls/SelectedMark';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import { PdpVariantBadge } from './PdpVariantBadge';

/**
 * Used for the frame's border and for the size of the picture inside it, so the two have to change
 * together.
 */
const BORDER = 2;
/**
 * Goes into the image request only. The size on the screen follows from the diameter.
 */
const IMAGE_SIZE = 152;
const IMAGE_QUALITY = 50;

interface VariantAttributeThumbnailViewProps {
  accessibilityLabel: string;
  /** Shown if there is no picture. */
  name: string;
  /**
   * An empty string counts as no picture, so the name is shown then too.
   */
  picture?: string;
  badge?: string | null;
  /** By default, a fifth of the window's width. */
  width?: number;
  isAvailable: boolean;
  isSelected: boolean;
  onPress: () => void;
}

/** A value as a round picture. */
export function VariantAttributeThumbnailView({
  accessibilityLabel,
  name,
  picture,
  badge,
  width,
  isAvailable,
  isSelected,
  onPress,
}: VariantAttributeThumbnailViewProps) {
  const window = useWindowDimensions();
  // Set by the picture's `onError`, so that the name replaces a picture that can't be loaded.
  const [isLost, setIsLost] = useState(false);
  // A width of 0 also falls back to the window: one that is 375 wide gives 375 / 5 = 75.
  const diameter = width || window.width / 5;
  // The border lies inside the frame's width, so it is taken off on both sides: 75 - 2 * 2 = 71.
  const inner = diameter - 2 * BORDER;
  return (
    <View>
      <PdpVariantBadge productBadge={badge} />
      <Pressable
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={IMAGE_BUTTON}
        aria-selected={isSelected}
        // A selected value can always be deselected.
        disabled={!isAvailable && !isSelected}
        onPress={onPress}
        style={[
          styles.frame,
          { width: diameter, height: diameter, borderRadius: diameter / 2 },
          isSelected && styles.selected,
          !isAvailable && styles.unavailable,
        ]}
      >
        {picture && !isLost ? (
          <Picture
            isLowPriority
            onError={() => setIsLost(true)}
            source={{
              uri: imageUriCheck(ImageUtility.getSquare(picture, IMAGE_SIZE, IMAGE_QUALITY)),
            }}
            style={{ width: inner, height: inner, borderRadius: inner / 2 }}
          />
        ) : (
          <Text maxFontSizeMultiplier={1.25} numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        )}
        {!isAvailable && <View style={[styles.strike, { width: inner }]} />}
        {isSelected && <SelectedMark />}
      </Pressable>
    </View>
  );
}

/**
 * `selected` and `unavailable` set different properties, so both can show at once: a brand-colored
 * border at half opacity. The strike is positioned absolutely, so that it crosses the picture
 * without moving it.
 */
const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GRAY_100,
    borderColor: Colors.GRAY_300,
    borderWidth: BORDER,
  },
  selected: { borderColor: Colors.BRAND_PRIMARY },
  // Faint, but clear enough to tell one color from another.
  unavailable: { opacity: 0.5 },
  strike: {
    position: 'absolute',
    height: 2,
    backgroundColor: Colors.TEXT,
    transform: [{ rotate: '-45deg' }],
  },
  name: { ...BodyTextStyles.extraSmall, color: Colors.TEXT, textAlign: 'center' },
});
