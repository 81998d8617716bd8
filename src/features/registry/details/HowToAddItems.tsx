/*
 * Draws three fixed steps as bulleted titles with explanations in a tinted box. The wishlist flag
 * passes through nounOf, and the resulting word fills the third step, while the first two read the
 * same for both kinds of registry. The text depends on that flag alone, with nothing read from the
 * store.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { nounOf } from '../texts';

/** Explains how to add items to an empty registry. */
export function HowToAddItems({ isWishlist }: { isWishlist: boolean }) {
  const noun = nounOf(isWishlist);
  // Pairs of title and explanation, drawn in this order. The title is also the React key in the
  // list below, so two steps must not share one. The noun is lowercased where it falls in
  // mid-sentence.
  const steps = [
    ['Browse Our Selection', 'Explore our selection to find must-have gifts.'],
    ['Choose Your Favorites', "Pick the items you'd love to receive."],
    [
      `Add to ${noun}`,
      `Use the “Add to ${noun}” button on the product page for the item to appear in your ${noun.toLowerCase()}.`,
    ],
  ];
  return (
    <View style={styles.box}>
      <Heading style={styles.heading}>How to add Items</Heading>
      {steps.map(([step, explanation]) => (
        <View key={step}>
          <Text maxFontSizeMultiplier={1.5} style={styles.step}>
            {`• ${step}`}
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={styles.explanation}>
            {explanation}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: Spacing.X3,
    padding: Spacing.X4,
    borderRadius: 8,
    backgroundColor: Colors.GRAY_50,
  },
  heading: { ...BodyTextStyles.large, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  step: { ...BodyTextStyles.small, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  explanation: {
    ...BodyTextStyles.small,
    // Aligned with the text above.
    marginLeft: Spacing.X3,
    color: Colors.TEXT,
  },
});
