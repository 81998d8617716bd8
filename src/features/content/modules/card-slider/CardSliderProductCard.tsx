/*
 * Draws one card of a slider: a spinner while its products load, nothing if the card does not
 * apply to the shopper, and otherwise texts, products and buttons in one column. The hook decides
 * which products and which state apply, and this component only chooses the matching texts and
 * layout. CardFrame gets the same dimensions in both visible states, so the card is given the same
 * size when the products arrive.
 */
import { StyleSheet, View } from 'react-native';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { FONT_FAMILY } from '@/ui/theme/type';
import { EditorText } from '../parts/EditorText';
import { headlineSize } from '../parts/textSize';
import { CardCtas } from './CardCtas';
import { CardFrame, type CardProps } from './CardFrame';
import { CardSliderProductDisplay } from './CardSliderProductDisplay';
import { useCardProducts } from './useCardProducts';

/** A few products that are recommended to the shopper. */
export function CardSliderProductCard({ dimensions, ...place }: CardProps) {
  const { card } = place;
  const { products, isPending, isHidden, isPersonal } = useCardProducts(place);
  // Takes the account's text on a personal card, and falls back field by field. With "For you" in
  // the account and "For everybody" on the card, a personal card shows the first, but an empty
  // account title gives the second.
  const text = (field: 'title' | 'bodyCopy' | 'bodyCopyColor') =>
    (isPersonal && card.account[field]) || card[field] || '';
  const title = text('title');

  // Must come before the check of isHidden. Both can be true while there are no products yet, and
  // the card would then be missing instead of showing the spinner.
  if (isPending) {
    return (
      <CardFrame dimensions={dimensions}>
        <FullScreenActivityIndicator />
      </CardFrame>
    );
  }
  if (isHidden) return null;
  return (
    <CardFrame dimensions={dimensions}>
      <View style={styles.column}>
        <EditorText
          isHeading
          style={[styles.title, headlineSize(card.mobileTextSize)]}
          text={title}
        />
        <EditorText color={text('bodyCopyColor')} style={styles.bodyCopy} text={text('bodyCopy')} />
        {products.length > 0 && (
          <CardSliderProductDisplay
            cardWidth={dimensions.width}
            moduleName={title || 'Product Recommendations'}
            products={products}
          />
        )}
        <CardCtas ctas={card.ctas} />
      </View>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: Spacing.X2, padding: Spacing.X2 },
  title: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT, textTransform: 'uppercase' },
  bodyCopy: { fontFamily: FONT_FAMILY.ROBOTO.REGULAR, fontSize: 15, lineHeight: 18 },
});
