/*
 * Draws a snapping row of round options, each a picture or a plain color, and marks the selected
 * one with a check. The parent owns the selection: a press only calls `onSelect`, and the mark
 * moves when a new `selectedValue` comes back. The row scrolls by itself just once, after it is
 * first drawn.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { IMAGE_BUTTON } from '@/platform/imageButton';
import { SnapRow, type SnapRowHandle } from '@/platform/scrolling/SnapRow';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

interface PictureOption {
  name: string;
  value: string;
  /** A picture, or a CSS color. */
  img: ImageSourcePropType | string;
}

interface ImageScrollSelectProps {
  /**
   * Each `value` must be unique in the list, because it identifies the selection and is also the
   * React key.
   */
  options: PictureOption[];
  selectedValue: string;
  onSelect: (value: string) => void;
}

const DIAMETER = 84;

/** A scrolling row of pictures or colors to choose from. */
export function ImageScrollSelect({ options, selectedValue, onSelect }: ImageScrollSelectProps) {
  const row = useRef<SnapRowHandle>(null);
  const showSelected = useEffectEvent(() => {
    const place = options.findIndex(({ value }) => value === selectedValue);
    // Index 0 is already in view, and -1 means that nothing is selected or the value isn't listed.
    // Only a later place, such as 2 for the third option, needs scrolling.
    if (place > 0) row.current?.goTo(place);
  });
  // Runs once, so that the row doesn't jump under the finger when the shopper picks another
  // option.
  useEffect(() => showSelected(), []);

  return (
    <SnapRow contentContainerStyle={styles.row} interval={DIAMETER + Spacing.GUTTER} ref={row}>
      {options.map(({ name, value, img }) => {
        const isSelected = value === selectedValue;
        return (
          <Tappable
            accessibilityLabel={name}
            accessibilityRole={IMAGE_BUTTON}
            aria-selected={isSelected}
            key={value}
            onPress={() => onSelect(value)}
            style={styles.option}
          >
            <View style={[styles.circle, typeof img === 'string' && swatch(img)]}>
              {typeof img !== 'string' && (
                <Image resizeMode="contain" source={img} style={styles.picture} />
              )}
              {isSelected && (
                <View style={styles.badge}>
                  <Icons.Check color={Colors.WHITE} size={24} />
                </View>
              )}
            </View>
            <Text maxFontSizeMultiplier={1.5} style={styles.name}>
              {name}
            </Text>
          </Tappable>
        );
      })}
    </SnapRow>
  );
}

/** White needs a border to be visible on a white page. */
const swatch = (color: string) => ({
  backgroundColor: color,
  borderColor: color === '#ffffff' ? Colors.GRAY_700 : color,
  borderWidth: 1,
});

/**
 * The round shapes depend on the sizes: the circle's radius is half of 84, which is 42, and the
 * badge is 24 + 2 × 4 = 32 wide with a radius of 16. Change the icon size or padding together with
 * the radius.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing.GUTTER, paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.GUTTER_TEXT },
  option: { alignItems: 'center', gap: 5 },
  circle: {
    width: DIAMETER,
    height: DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: DIAMETER / 2,
  },
  picture: { ...StyleSheet.absoluteFill, width: DIAMETER, height: DIAMETER },
  badge: { padding: 4, borderRadius: 16, backgroundColor: Colors.BRAND_PRIMARY },
  name: BodyTextStyles.medium,
});
