import { StyleSheet, View } from 'react-native';
import { own } from '@/core/records/own';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY, HeadingTextStyles } from '@/ui/theme/type';
import { EditorText } from '../parts/EditorText';
import { headlineSize } from '../parts/textSize';
import { CardCtas } from './CardCtas';
import { CardFrame, type CardProps } from './CardFrame';
import { CardPicture } from './CardPicture';

/** An image with a block of text on top. */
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
        <EditorText color={card.subheadColor} style={styles.subhead} text={subhead} />
        <EditorText
          color={card.headlineColor}
          style={[HeadingTextStyles.title2, headlineSize(card.mobileTextSize)]}
          text={headline}
        />
        <EditorText color={card.bodyCopyColor} style={BodyTextStyles.small} text={bodyCopy} />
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
