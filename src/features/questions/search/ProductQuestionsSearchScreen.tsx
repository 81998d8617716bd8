/*
 * Searches a product's questions while the shopper types. Each change restarts a timer, and when
 * it runs out the text is remembered as searched and the request is dispatched. The results don't
 * pass through here: `QuestionsFound` selects them by product id and searched text.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import type { ProductQuestionsStackScreens } from '@/core/routes';
import { useAppDispatch } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useParams } from '@/ui/screens/useParams';
import { LayoutStyles } from '@/ui/theme/spacing';
import { getProductQuestionSearchResults } from '../operations';
import { NothingSearched } from './NothingSearched';
import { ProductQuestionInputBox } from './ProductQuestionInputBox';
import { QuestionsFound } from './QuestionsFound';

declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH]: { productId: string };
  }
}

/** In milliseconds after the last letter. */
const SEARCH_DELAY = 300;

/** Lets the shopper search existing questions before asking a new one. */
export function ProductQuestionsSearchScreen() {
  const dispatch = useAppDispatch();
  const { productId } = useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH>();
  const [text, setText] = useState('');
  const [searchedText, setSearchedText] = useState('');

  // Both calls must use the same text, or the selector wouldn't match the response. As the retry
  // handler this runs without a delay.
  const search = () => {
    setSearchedText(text);
    dispatch(getProductQuestionSearchResults({ id: productId, text }));
  };
  const onPause = useEffectEvent(search);
  useEffect(() => {
    // Clearing the field takes effect at once and sends no request.
    if (!text) return setSearchedText('');
    const timer = setTimeout(onPause, SEARCH_DELAY);
    // Cancels the previous timer on each change: with letters at 0 and 200 ms, a single search
    // starts at 500 ms.
    return () => clearTimeout(timer);
  }, [text]);
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Search Q&A" />
      <ProductQuestionInputBox onChangeText={setText} text={text} />
      {text && searchedText ? (
        <QuestionsFound onRetry={search} productId={productId} text={searchedText} />
      ) : (
        <NothingSearched productId={productId} />
      )}
    </View>
  );
}
