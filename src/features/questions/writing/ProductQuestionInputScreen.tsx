import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { LayoutStyles } from '@/ui/theme/spacing';
import { OpenedQuestion } from '../opened/OpenedQuestion';
import { AnswerForm } from './AnswerForm';
import { WritingHeader } from './WritingHeader';

export interface AnswerParams {
  questionId: number;
  productId: string;
  /** What is written about: the question, an answer or a reply. */
  selectedId: number;
  isReply?: boolean;
  /** Of a reply: the answer to the question itself, under which it will stand. */
  answerId?: number;
  /** Of a reply: what it replies to. */
  parentReplyId?: number;
}

/** Takes an answer to a question, or a reply to what others have answered. */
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
