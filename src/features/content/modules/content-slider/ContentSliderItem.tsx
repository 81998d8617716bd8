/*
 * Draws one slide: an image that can be pressed, and a headline with buttons either on top of it
 * or below. Both layouts use the same elements and differ only in styles. In the stacked layout,
 * the text layer covers the image, so it has to let presses through to the image, except on the
 * buttons.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/platform/Pressable';
import { Spacing } from '@/ui/theme/spacing';
import { useContentModuleContext } from '../../links/ContentModuleContext';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { CtaButton } from '../parts/CtaButton';
import { DynamicImage } from '../parts/DynamicImage';
import { EditorText } from '../parts/EditorText';
import type { ContentSliderSlideModel } from './model';

interface ContentSliderItemProps {
  slide: ContentSliderSlideModel;
  /**
   * Also the base for the width of the buttons, which take 65% of it: 189.8 for a slide of 292.
   */
  slideWidth: number;
  showAsLinks: boolean;
  /**
   * Besides the layout, this decides about the overlay color, which is only used on top of the
   * image, and about the buttons, which only take their own styling there.
   */
  showTextBelow: boolean;
}

export function ContentSliderItem({
  slide,
  slideWidth,
  showAsLinks,
  showTextBelow,
}: ContentSliderItemProps) {
  const { onPressContent } = useContentModuleContext();
  const { headline, headlineImage, imageAlt, imageLink, colorOverlay, ctas } = slide;
  return (
    <View style={[{ width: slideWidth }, !showTextBelow && styles.stack]}>
      <Pressable
        accessibilityLabel={imageAlt}
        accessibilityRole={imageLink && 'link'}
        disabled={!imageLink && !showTextBelow}
        onPress={() => onPressContent(imageLink)}
        style={({ pressed }) => [styles.layer, pressed && styles.pressed]}
      >
        <DynamicImage alt={imageAlt} image={slide.diImage.image} />
      </Pressable>
      <View
        style={
          showTextBelow
            ? styles.below
            : [styles.layer, styles.over, { backgroundColor: colorOverlay }]
        }
      >
        <View style={styles.title}>
          {headlineImage && <DynamicImage alt={slide.headlineImageAlt} image={headlineImage} />}
          <EditorText
            color={slide.headlineColor}
            style={[ContentModuleStyles.headlineSm, styles.headline]}
            text={headline}
          />
        </View>
        {ctas.length > 0 && (
          <View style={showAsLinks ? styles.links : styles.buttons}>
            {ctas.map((cta, position) => (
              <View key={position} style={showAsLinks ? styles.link : { width: slideWidth * 0.65 }}>
                <CtaButton cta={cta} ctaIsStyled={!showTextBelow} showAsLinks={showAsLinks} />
              </View>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * In the stacked row, both layers are as wide as the slide, and the negative margin moves the
 * second one back over the first. With a width of 300 it starts at 0 instead of 300. The pointer
 * settings belong to this: "box-none" lets a press between the buttons reach the image, and "none"
 * does so for the title.
 */
const styles = StyleSheet.create({
  // The texts are on top of the image. If they are higher, they make the slide higher.
  stack: { flexDirection: 'row' },
  layer: { width: '100%' },
  over: { justifyContent: 'center', gap: 10, marginLeft: '-100%', pointerEvents: 'box-none' },
  below: { gap: 10, paddingTop: 10 },
  pressed: { opacity: 0.75 },
  title: { gap: Spacing.X2, paddingHorizontal: Spacing.X2, pointerEvents: 'none' },
  headline: { textAlign: 'center' },
  buttons: { alignItems: 'center', gap: 10, pointerEvents: 'box-none' },
  link: { maxWidth: '100%' },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 10,
    pointerEvents: 'box-none',
  },
});
