import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { LayoutStyles } from '@/ui/theme/spacing';
import { OpenedQuestion } from '../opened/OpenedQuestion';
import { AnswerForm } from './AnswerForm';
import { WritingHeader } from './WritingHeader';

export interface AnswerParams {
  questionId: number;
  productId: string;
  /** The id of the question, answer or reply to respond to. */
  selectedId: number;
  isReply?: boolean;
  /** For a reply: the answer that it belongs to. */
  answerId?: number;
  /** For a reply: the answer or reply that it responds to. */
  parentReplyId?: number;
}

/** The form for an answer to a question or a reply to an answer. */
export function ProductQuestionInputScreen() {
  const { params } = useRoute<RouteProp<Record<string, AnswerParams>>>();
  return (
    <View style={LayoutStyles.fill}>
      <WritingHeader title={params.isReply ? 'Reply' : 'New Answer'} />
      <OpenedQuestion questionId={params.questionId}>
        {(question) => <AnswerForm params={params} question={question} />}
      </OpenedQuestion>
    </View>
  );
}
