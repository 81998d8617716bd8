/*
 * Shows one question with its answers, for the ids in the route's parameters. `OpenedQuestion`
 * loads it and calls the function below only when there is a question to draw, so the header stays
 * in place during loading and after a failure.
 */
import { ScrollView } from 'react-native';
import type { ProductQuestionsStackScreens } from '@/core/routes';
import { PageHeader } from '@/ui/headers/PageHeader';
import { useParams } from '@/ui/screens/useParams';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { ProductQuestionCard } from '../cards/ProductQuestionCard';
import { OpenedQuestion } from './OpenedQuestion';

/**
 * Merges this screen's parameters into the shared type that `useParams` is used with. It has no
 * effect at run time.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER]: {
      productId: string;
      questionId: number;
    };
  }
}

/** A question with all its answers. */
export function ProductQuestionAnswerScreen() {
  const { productId, questionId } =
    useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTION_ANSWER>();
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
