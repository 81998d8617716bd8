import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { PageHeader } from '@/ui/headers/PageHeader';
import { LayoutStyles } from '@/ui/theme/spacing';
import { getProductQuestionSearchResults } from '../operations';
import { NothingSearched } from './NothingSearched';
import { ProductQuestionInputBox } from './ProductQuestionInputBox';
import { QuestionsFound } from './QuestionsFound';

/** Lets the shopper search existing questions before asking a new one. */
export function ProductQuestionsSearchScreen() {
  const dispatch = useAppDispatch();
  const { productId } = useRoute<RouteProp<Record<string, { productId: string }>>>().params;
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
