import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { ProductQuestionCard } from '../cards/ProductQuestionCard';
import { OpenedQuestion } from './OpenedQuestion';

type Params = { productId: string; questionId: number };

/** A question with all its answers. */
export function ProductQuestionAnswerScreen() {
  const { productId, questionId } = useRoute<RouteProp<Record<string, Params>>>().params;
  const paddingBottom = usePaddingBottom();
  return (
    <>
      <PageHeader title="Q&A" />
      <OpenedQuestion questionId={questionId}>
        {(question) => (
          <ScrollView contentContainerStyle={{ paddingBottom }}>
            <ProductQuestionCard initialIsOpen productId={productId} question={question} />
          </ScrollView>
        )}
      </OpenedQuestion>
    </>
  );
}
