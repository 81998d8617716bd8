import { StyleSheet, Text, View } from 'react-native';
import { own } from '@/core/records/own';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { headlineSize } from '../../parts/textSize';
import { CardCtas } from './CardCtas';
import { CardFrame, type CardProps } from './CardFrame';
import { CardPicture } from './CardPicture';

/** A picture with a block of text laid over it. */
export function CardSliderImageTextCard({ card, dimensions }: CardProps) {
  const { subhead, headline, bodyCopy } = card;
  const above = {
    top: {},
    middle: { flexGrow: 1, maxHeight: dimensions.height / 2 - 50 },
    bottom: { flexGrow: 1 },
  };
  return (
    <CardFrame dimensions={dimensions}>
      <CardPicture card={card} />
      <View style={own(above, card.textPosition) ?? above.bottom} />
      <View style={[styles.block, { backgroundColor: card.colorBlock }]}>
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
  block: { padding: Spacing.X2 },
  subhead: {
    fontFamily: FONT_FAMILY.ROBOTO.MEDIUM,
    fontSize: 18,
    lineHeight: 22,
    textTransform: 'uppercase',
  },
});
