/*
 * Shows a headline above a row of slides that snaps from one slide to the next. The width of a
 * slide follows the window and is handed to each item, so that the items and the snapping agree.
 * The module draws its own background color and passes the editor's padding to the row.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { Spacing } from '@/ui/theme/spacing';
import { ContentModuleStyles } from '../parts/ContentModuleStyles';
import { EditorText } from '../parts/EditorText';
import { modulePadding } from '../parts/ModuleBackground';
import { headlineSize } from '../parts/textSize';
import { ContentSliderItem } from './ContentSliderItem';
import type { ContentSliderModel } from './model';

/**
 * Part of both the layout and the snapping distance. If only one of them changed, the row would
 * stop further off with each slide.
 */
const GAP = 10;

/** A carousel of large images. */
export function ContentSlider({ module }: { module: ContentSliderModel }) {
  const { background, headline, slides, showAsLinks, showTextBelow } = module;
  // Three quarters of the window, so that a part of the next slide stays visible. A window of 390
  // gives 292 after rounding down, and a snapping distance of 302.
  const slideWidth = Math.floor(useWindowDimensions().width * 0.75);
  return (
    <View style={[styles.module, { backgroundColor: background.moduleBackgroundColor }]}>
      <EditorText
        color={module.headlineColor}
        maxFontSizeMultiplier={1.2}
        style={[
          ContentModuleStyles.headline,
          headlineSize(module.headlineSizeMobile),
          styles.headline,
        ]}
        text={headline}
      />
      <SnapRow
        contentContainerStyle={[styles.slides, modulePadding(background.modulePadding)]}
        interval={slideWidth + GAP}
      >
        {slides.map((slide, position) => (
          <ContentSliderItem
            key={position}
            showAsLinks={showAsLinks}
            showTextBelow={showTextBelow}
            slide={slide}
            slideWidth={slideWidth}
          />
        ))}
      </SnapRow>
    </View>
  );
}

const styles = StyleSheet.create({
  module: { paddingVertical: Spacing.X5 },
  headline: { marginHorizontal: Spacing.X6, marginBottom: 10, textAlign: 'center' },
  slides: { alignItems: 'flex-start', gap: GAP, paddingHorizontal: Spacing.X6 },
});
