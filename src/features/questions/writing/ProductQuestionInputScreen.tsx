/*
 * Shows the form for an answer or reply once its question is available. `OpenedQuestion` gets the
 * id and hands the question to its child function, so `AnswerForm` can rely on having one.
 */
import { View } from 'react-native';
import type { ProductQuestionsStackScreens } from '@/core/routes';
import { useParams } from '@/ui/screens/useParams';
import { LayoutStyles } from '@/ui/theme/spacing';
import { OpenedQuestion } from '../opened/OpenedQuestion';
import { AnswerForm, type AnswerParams } from './AnswerForm';
import { WritingHeader } from './WritingHeader';

declare module '@/core/routeParams' {
  interface RouteParams {
    [ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT]: AnswerParams;
  }
}

/** The form for an answer to a question or a reply to an answer. */
export function ProductQuestionInputScreen() {
  // `isReply` only picks the title here. The params go to `AnswerForm` whole, as they also decide
  // what it shows and passes on.
  const params = useParams<typeof ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT>();
  return (
    <View style={LayoutStyles.fill}>
      <WritingHeader title={params.isReply ? 'Reply' : 'New Answer'} />
      <OpenedQuestion questionId={params.questionId}>
        {(question) => <AnswerForm params={params} question={question} />}
      </OpenedQuestion>
    </View>
  );
}
