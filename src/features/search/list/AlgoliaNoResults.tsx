/*
 * Shows an apology in place of the products, advice to search again and a button for clearing the
 * filters. It reads no search state to decide whether it is needed; the product list does that.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { ClearFiltersButton } from '../filters/ClearFiltersButton';

/** Says that a search found nothing. */
export const AlgoliaNoResults = () => (
  <View style={styles.block}>
    <Heading maxFontSizeMultiplier={2} style={styles.title}>
      We’re Sorry
    </Heading>
    <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
      {useLineBreaks()('Sorry, we couldn’t find any products \nfor your search')}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.advice}>
      Please try your search again
    </Text>
    <ClearFiltersButton />
  </View>
);

/**
 * Each color and alignment stands after the spread text style, so it wins over a value that the
 * shared style may set.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.X3, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, color: Colors.TEXT, textAlign: 'center' },
  subtitle: { ...BodyTextStyles.large, color: Colors.TEXT, textAlign: 'center' },
  advice: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
});
