import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { LayoutStyles } from '@/ui/theme/spacing';
import { OpenedQuestion } from '../opened/OpenedQuestion';
import { AnswerForm, type AnswerParams } from './AnswerForm';
import { WritingHeader } from './WritingHeader';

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
