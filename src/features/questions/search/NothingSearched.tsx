/*
 * Invites the shopper to ask a question, below a title if the product is known to have none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useParametricSelector } from '@/core/store/hooks';
import { Spacing } from '@/ui/theme/spacing';
import { CountTitle } from '../cards/CountTitle';
import { selectProductQuestionsData } from '../selectors';
import { SearchTexts } from './searchTexts';

/** Shown instead of results until the shopper enters a text. */
export function NothingSearched({ productId }: { productId: string }) {
  // Only reads what is already loaded and requests nothing. Without data the total is undefined,
  // not 0, so "No Questions" isn't claimed before the number is known.
  const loaded = useParametricSelector(selectProductQuestionsData, productId);
  return (
    <>
      {loaded?.total === 0 && <CountTitle text="No Questions" />}
      <View style={styles.invitation}>
        <Text maxFontSizeMultiplier={1.5} style={SearchTexts.line}>
          Have a question?
        </Text>
        <Text maxFontSizeMultiplier={1.5} style={SearchTexts.line}>
          Ask people who own it.
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({ invitation: { padding: Spacing.GUTTER_TEXT } });
