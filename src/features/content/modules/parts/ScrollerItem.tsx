/*
 * Draws one tile: an image, a strip of banner text over it if there is any, and a label below. The
 * whole tile is a single link, so a press anywhere on it goes to the handler from the module
 * context.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { useContentModuleContext } from '../../links/ContentModuleContext';
import { DynamicImage } from './DynamicImage';
import type { ScrollerLinkModel } from './linkTile';

interface ScrollerItemProps {
  /**
   * Set by the parent, so that it matches the row's snap interval.
   */
  itemWidth: number;
  link: ScrollerLinkModel;
}

export function ScrollerItem({ itemWidth, link }: ScrollerItemProps) {
  const { onPressContent } = useContentModuleContext();
  const { label, bannerText } = link;
  // Screen readers get both texts as one name: 'Tents' and 'Sale' become 'Tents, Sale', and an
  // empty text leaves no comma.
  return (
    <Pressable
      accessibilityLabel={[label, bannerText].filter(Boolean).join(', ')}
      accessibilityRole="link"
      onPress={() => onPressContent(link.link)}
      style={({ pressed }) => [{ width: itemWidth }, pressed && styles.pressed]}
    >
      <View style={bannerText !== '' && styles.underStrip}>
        <DynamicImage alt={label} aspectRatio={1} image={link.image} />
        {bannerText !== '' && (
          <View style={[styles.strip, { backgroundColor: link.bannerBgColor }]}>
            <Text
              maxFontSizeMultiplier={1.5}
              style={[styles.stripText, { color: link.bannerTextColor }]}
            >
              {bannerText}
            </Text>
          </View>
        )}
      </View>
      <Text maxFontSizeMultiplier={1.5} style={[styles.label, { color: link.textColor }]}>
        {label}
      </Text>
    </Pressable>
  );
}

/**
 * The strip is positioned absolutely and adds no height itself. `underStrip` keeps 52 points for
 * it when the image is hidden after a failed load.
 */
const styles = StyleSheet.create({
  pressed: { opacity: 0.75 },
  underStrip: { minHeight: 52 },
  strip: { position: 'absolute', bottom: 13, left: 0, right: 0, padding: Spacing.X1 },
  stripText: {
    fontFamily: FONT_FAMILY.OSWALD.BOLD,
    fontSize: 12,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  label: {
    marginTop: Spacing.X2,
    fontFamily: FONT_FAMILY.ROBOTO.REGULAR,
    fontSize: 16,
    letterSpacing: -0.8,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
