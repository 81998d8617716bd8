/*
 * Shows the results of one search, or its failure, with a button to post a new question. Results
 * are selected by product id and text, and a copy in local state bridges the time until a new
 * search is answered. The copy lasts as long as the component is mounted, so after the field was
 * cleared the next search starts with the loader again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { reasonOf } from '@/core/errors/reason';
import { useParametricSelector } from '@/core/store/hooks';
import { FastList } from '@/platform/scrolling/FastList';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { Spacing } from '@/ui/theme/spacing';
import { CountTitle } from '../cards/CountTitle';
import { selectProductQuestionsSearchResults } from '../selectors';
import { usePostQuestion } from '../writing/usePostQuestion';
import { ProductSearchedQuestionCard } from './ProductSearchedQuestionCard';
import { SearchTexts } from './searchTexts';

interface QuestionsFoundProps {
  productId: string;
  /** The search text. */
  text: string;
  onRetry: () => void;
}

export function QuestionsFound({ productId, text, onRetry }: QuestionsFoundProps) {
  // If the store holds a search for another text, both values are undefined: stored "rain" doesn't
  // answer "zebra".
  const { results: newResults, failure } = useParametricSelector(
    selectProductQuestionsSearchResults,
    { id: productId, text },
  );
  // The last results stay until the new ones arrive.
  const [results, setResults] = useState(newResults);
  // Setting state while rendering makes React render again at once, and the comparison ends that
  // after one round. Undefined is skipped, which keeps the last results; an empty array is truthy
  // and does replace them.
  if (newResults && newResults !== results) setResults(newResults);
  // Has to stay above the early returns, as hooks must run in the same order on each render.
  const postQuestion = usePostQuestion(productId);
  // Checked before the results, or the kept results of an earlier text would hide the failure of
  // this one.
  if (failure) {
    return (
      <EmptyDataState onPress={onRetry} subtitle={reasonOf(failure)} title="The search failed" />
    );
  }
  if (!results) return <FullScreenActivityIndicator />;
  return (
    <FastList
      data={results}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={
        <View style={styles.offer}>
          <Text maxFontSizeMultiplier={1.5} style={SearchTexts.strong}>
            Not finding an answer?
          </Text>
          <Text maxFontSizeMultiplier={1.5} style={SearchTexts.line}>
            Leave a question and others who have purchased it will answer.
          </Text>
          <GlobalButton onPress={postQuestion} title="Post a Question" />
        </View>
      }
      ListHeaderComponent={
        <>
          {results.length > 0 && (
            <View style={styles.offer}>
              <Text maxFontSizeMultiplier={1.5} style={SearchTexts.line}>
                Not finding what you're looking for?
              </Text>
              <GlobalButton onPress={postQuestion} title="Submit a New Question" />
            </View>
          )}
          <CountTitle text={`${results.length} Results`} />
        </>
      }
      renderItem={({ item, index }) => (
        <View style={index > 0 && styles.next}>
          <ProductSearchedQuestionCard productId={productId} question={item} />
        </View>
      )}
    />
  );
}

/**
 * `offer` serves both the header and the empty list, of which only one shows its button at a time.
 */
const styles = StyleSheet.create({
  offer: { gap: Spacing.X3, paddingHorizontal: Spacing.GUTTER, paddingTop: Spacing.X5 },
  next: { marginTop: Spacing.X2 },
});
