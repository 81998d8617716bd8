import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SnapRow } from '@/platform/scrolling/SnapRow';
import { CarouselPaginationDots } from '@/ui/controls/CarouselPaginationDots';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { EditorText } from '../parts/EditorText';
import { modulePadding } from '../parts/ModuleBackground';
import type { CardContentSliderModel, TextCardModel } from './model';

/** A carousel of short texts. */
export function CardContentSlider({ module }: { module: CardContentSliderModel }) {
  const { background, cards } = module;
  const { width } = useWindowDimensions();
  const [activeSlide, setActiveSlide] = useState(0);
  return (
    <View
      style={[
        styles.module,
        modulePadding(background.modulePadding),
        { backgroundColor: background.moduleBackgroundColor },
      ]}
    >
      <SnapRow interval={width} onPlace={setActiveSlide}>
        {cards.map((card, position) => (
          <View key={position} style={[styles.slide, { width }]}>
            <CardSliderContentCard card={card} />
          </View>
        ))}
      </SnapRow>
      <CarouselPaginationDots activeSlide={activeSlide} numberOfDots={cards.length} />
    </View>
  );
}

const CardSliderContentCard = ({ card }: { card: TextCardModel }) => (
  <>
    <EditorText color={card.subheadColor} style={styles.subhead} text={card.subhead} />
    <EditorText color={card.headlineColor} style={styles.headline} text={card.headline} />
    <EditorText color={card.bodyCopyColor} style={styles.bodyCopy} text={card.bodyCopy} />
  </>
);

const centered = { textAlign: 'center' } as const;

const styles = StyleSheet.create({
  module: { gap: Spacing.X4 },
  slide: { paddingHorizontal: Spacing.GUTTER_TEXT },
  subhead: { ...HeadingTextStyles.title5, ...centered },
  headline: { ...HeadingTextStyles.title2, ...centered },
  bodyCopy: { ...BodyTextStyles.small, ...centered },
});
