import { useState } from 'react';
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

/** Lets the shopper search existing questions before asking a new one. */
export function ProductQuestionsSearchScreen() {
  const dispatch = useAppDispatch();
  const { productId } = useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTIONS_SEARCH>();
  const [text, setText] = useState('');

  const search = (wanted: string) =>
    dispatch(getProductQuestionSearchResults({ id: productId, text: wanted }));

  function type(typed: string) {
    setText(typed);
    if (typed) search(typed);
  }
  return (
    <View style={LayoutStyles.fill}>
      <PageHeader title="Search Q&A" />
      <ProductQuestionInputBox onChangeText={type} text={text} />
      {text ? (
        <QuestionsFound onRetry={() => search(text)} productId={productId} text={text} />
      ) : (
        <NothingSearched productId={productId} />
      )}
    </View>
  );
}
