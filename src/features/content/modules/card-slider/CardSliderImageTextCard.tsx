import { StyleSheet, Text, View } from 'react-native';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { headlineSize } from '../../parts/textSize';
import { CardCtas } from './CardCtas';
import { CardFrame, type CardProps } from './CardFrame';
import { CardPicture } from './CardPicture';

/** A picture with a block of text laid over it. */
export function CardSliderImageTextCard({ card, dimensions }: CardProps) {
  const { subhead, headline, bodyCopy } = card;
  const places = { top: { top: 0 }, middle: { top: dimensions.height / 2 - 50 } };
  const place = new Map<string, object>(Object.entries(places)).get(card.textPosition);
  return (
    <CardFrame dimensions={dimensions}>
      <CardPicture card={card} />
      <View style={[styles.block, place ?? styles.bottom, { backgroundColor: card.colorBlock }]}>
        {subhead !== '' && (
          <Text maxFontSizeMultiplier={1.5} style={[styles.subhead, { color: card.subheadColor }]}>
            {subhead}
          </Text>
        )}
        {headline !== '' && (
          <Text
            maxFontSizeMultiplier={1.5}
            style={[
              HeadingTextStyles.title2,
              headlineSize(card.mobileTextSize),
              { color: card.headlineColor },
            ]}
          >
            {headline}
          </Text>
        )}
        {bodyCopy !== '' && (
          <Text
            maxFontSizeMultiplier={1.5}
            style={[BodyTextStyles.small, { color: card.bodyCopyColor }]}
          >
            {bodyCopy}
          </Text>
        )}
        <CardCtas ctas={card.ctas} />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    left: 0,
    right: 0,
    maxHeight: '100%',
    overflow: 'hidden',
    padding: Spacing.X2,
  },
  bottom: { bottom: 0 },
  subhead: {
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: 18,
    lineHeight: 22,
    textTransform: 'uppercase',
  },
});
