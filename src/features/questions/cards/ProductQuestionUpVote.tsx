/*
 * Draws a question's vote count with the button to up-vote it. A press dispatches the vote, the
 * store then reports it as taken, and that one flag raises the count, fills the icon and disables
 * the button.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { selectHasTakenAction } from '@/features/reviews/votes/slice';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import type { QuestionsModel } from '../models';
import { upVoteQuestionById } from '../operations';

/** The number of votes for a question. Each shopper can vote once. */
export function ProductQuestionUpVote({ question: { id, upVotes } }: { question: QuestionsModel }) {
  const dispatch = useAppDispatch();
  // The lookup uses the question's id and the action name, the same way as for answers.
  const isUpVoted = useParametricSelector(selectHasTakenAction, { id, action: 'upVote' });
  // The shopper's own vote is added while drawing and the question's record stays as it was
  // loaded: 2 votes show as 2 before the press and as 3 after it. The label changes along with it,
  // so a screen reader also hears that the vote counts.
  return (
    <View style={styles.votes}>
      <Text maxFontSizeMultiplier={1.5} style={styles.count}>
        {upVotes + Number(isUpVoted)}
      </Text>
      <IconButton
        disabled={isUpVoted}
        label={isUpVoted ? 'question up-voted' : 'up-vote question'}
        onPress={() => dispatch(upVoteQuestionById(id))}
      >
        <Icons.UpVote
          color={isUpVoted ? Colors.BRAND_PRIMARY : Colors.BLACK}
          isFull={isUpVoted}
          size={30}
        />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  votes: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  count: { ...BodyTextStyles.medium, color: Colors.TEXT },
});
