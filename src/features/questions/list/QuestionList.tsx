/*
 * Shows a product's questions from the store, and requests the first page on mount if the store
 * holds none. The outer component chooses between the list, a loader and an error screen; the
 * inner one draws the list and asks for further pages. Neither waits for a request: they dispatch
 * it, and its outcome reaches them through selectors keyed by the product id. Both read the same
 * failure, which fills the screen while there is no data and moves to the list's footer once there
 * is.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useAppSelector, useParametricSelector } from '@/core/store/hooks';
import { countOf } from '@/core/text/countOf';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { LongList } from '@/ui/controls/LongList';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { EmptyDataState } from '@/ui/screens/EmptyDataState';
import { useEndReached } from '@/ui/screens/useEndReached';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { CountTitle } from '../cards/CountTitle';
import { ProductQuestionCard } from '../cards/ProductQuestionCard';
import type { ProductQuestionsModel } from '../models';
import { getProductQuestions, paginateProductQuestions } from '../operations';
import { firstPage, PAGE_SIZE, pageAfter } from '../pages';
import {
  selectIsPendingQuestionsPagination,
  selectProductQuestionsData,
  selectProductQuestionsFailure,
  selectProductQuestionsHasNextPage,
} from '../selectors';

/** A product's questions. Loads them if they weren't loaded together with the product. */
export function QuestionList({ productId }: { productId: string }) {
  const dispatch = useAppDispatch();
  const loaded = useParametricSelector(selectProductQuestionsData, productId);
  const failure = useParametricSelector(selectProductQuestionsFailure, productId);

  const load = () => dispatch(getProductQuestions(firstPage(productId)));
  // As an effect event this sees the current `loaded` and `load` without being a dependency, so
  // the effect below runs on mount and not after each render.
  const loadIfMissing = useEffectEvent(() => {
    if (!loaded) load();
  });
  useEffect(loadIfMissing, []);

  // The order matters. Loaded questions win over a failure, so a failed reload doesn't take them
  // off the screen. With neither data nor a failure, the first request is still running or about
  // to start.
  if (loaded) return <Questions loaded={loaded} productId={productId} />;
  if (!failure) return <FullScreenActivityIndicator />;
  return <EmptyDataState onPress={load} subtitle={failure} title="The questions didn’t load" />;
}

interface QuestionsProps {
  loaded: ProductQuestionsModel;
  productId: string;
}

/** The list of questions. Loads further pages while the shopper scrolls. */
function Questions({ loaded, productId }: QuestionsProps) {
  const dispatch = useAppDispatch();
  const { questions, total } = loaded;
  const hasNextPage = useParametricSelector(selectProductQuestionsHasNextPage, productId);
  // This flag is kept once for the whole store, not by product id like the other values here.
  const isPaginating = useAppSelector(selectIsPendingQuestionsPagination);
  const failure = useParametricSelector(selectProductQuestionsFailure, productId);

  function loadMore() {
    // Both conditions are needed. One held question with a total of 26 has a next page by the
    // numbers (26 > 0 + 25), but a list shorter than a page doesn't ask for more.
    if (questions.length < PAGE_SIZE || !hasNextPage) return;
    // The next offset comes from the page data held with the questions, not from their count:
    // after offset 0 it is 0 + 25 = 25.
    dispatch(paginateProductQuestions(pageAfter(productId, loaded)));
  }
  const onEndReached = useEndReached(loaded, loadMore);
  return (
    <LongList
      data={questions}
      // Votes change the order, so a later page can contain a question again.
      keyExtractor={({ id }, position) => `${id} ${position}`}
      ListEmptyComponent={
        <Text maxFontSizeMultiplier={1.5} style={styles.empty}>
          Leave a question and others who have purchased it will answer.
        </Text>
      }
      ListFooterComponent={
        <>
          {hasNextPage && <ErrorBox message={failure} onPress={loadMore} />}
          <View style={styles.footer}>{isPaginating && <LoadingIndicator />}</View>
        </>
      }
      ListHeaderComponent={
        <CountTitle text={total ? countOf(total, 'Question') : 'No Questions'} />
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={0.25}
      renderItem={({ item, index }) => (
        <View style={index > 0 && styles.next}>
          <ProductQuestionCard key={item.id} productId={productId} question={item} />
        </View>
      )}
      topButton="from below"
    />
  );
}

/**
 * `next` goes on every item but the first, so the gap falls between cards and not below the title.
 */
const styles = StyleSheet.create({
  next: { marginTop: Spacing.X2 },
  empty: {
    ...BodyTextStyles.medium,
    padding: Spacing.GUTTER_TEXT,
    color: Colors.TEXT_SUBTLE,
    textAlign: 'center',
  },
  // Leaves space to scroll the last answer clear of the button to the top.
  footer: { alignItems: 'center', height: 84, padding: Spacing.X6 },
});
