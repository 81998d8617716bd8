/*
 * Draws the vote count and the buttons to flag, reply to and up-vote an answer. Whether the
 * shopper has already voted or flagged comes from the store, by the answer's id and the name of
 * the action, so a dispatched action changes the row without any local state. Replying opens the
 * input screen instead, and goes through `useCustomersOnly` first.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { selectHasTakenAction } from '@/features/reviews/votes/slice';
import { Tappable } from '@/ui/buttons/Tappable';
import { TextButton } from '@/ui/buttons/TextButton';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { customerQuestionsReplyPressEvent } from '../events';
import type { AnswersModel } from '../models';
import { flagProductQuestionAnswer, upVoteAnswerById } from '../operations';
import { useCustomersOnly } from '../writing/useCustomersOnly';

export interface AnswerProps {
  answer: AnswersModel;
  /** Whether this is a reply to an answer. */
  isReply?: boolean;
  productId: string;
  questionId: number;
}

/**
 * Enlarges the touch area of the small buttons in this row without changing the layout.
 */
const AROUND = hitSlop(8);

/** The buttons below an answer. A reply only has the one to reply. */
export function AnswerActionsRow({ answer, isReply, productId, questionId }: AnswerProps) {
  const navigation = useNavigation();
  const customersOnly = useCustomersOnly();
  const { id, parentAnswerId, upVotes } = answer;
  // Read here and not in `HeartButton`, because the count needs it too, even for a reply, which
  // has no heart.
  const isUpVoted = useParametricSelector(selectHasTakenAction, { id, action: 'upVote' });

  // The event and the navigation are both inside the wrapped function, so neither happens when a
  // guest is sent to sign in.
  const reply = customersOnly(() => {
    customerQuestionsReplyPressEvent();
    // `answerId` is the answer at the top, while `parentReplyId` and `selectedId` are the entry
    // that was pressed. Reply 57 below answer 41 gives `answerId` 41 and the other two 57. Answer
    // 41 has no parent, so `||` falls back to its own id and all three are 41.
    navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT, {
      answerId: parentAnswerId || id,
      isReply: true,
      parentReplyId: id,
      productId,
      questionId,
      selectedId: id,
    });
  });
  // The empty view for a reply takes the place of the flag button. With only one child,
  // `space-between` would move the right-hand group to the left edge.
  return (
    <View style={styles.row}>
      {isReply ? <View /> : <FlagButton id={id} />}
      <View style={styles.right}>
        <TextButton hitSlop={AROUND} onPress={reply} title="Reply" underline />
        <Text maxFontSizeMultiplier={1.5} style={styles.count}>
          {upVotes + Number(isUpVoted)}
        </Text>
        {!isReply && <HeartButton id={id} isUpVoted={isUpVoted} />}
      </View>
    </View>
  );
}

/**
 * Reads its own state under the action "flag", apart from "upVote", so flagging an answer doesn't
 * disable its heart.
 */
function FlagButton({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  const isFlagged = useParametricSelector(selectHasTakenAction, { id, action: 'flag' });
  const color = isFlagged ? Colors.GRAY_300 : Colors.GRAY_700;

  // The callbacks only show a toast. The look of the button depends on the store alone, and it
  // stays disabled after a failure too.
  const flag = () =>
    dispatch(
      flagProductQuestionAnswer({
        payload: id,
        onSuccess: () => dispatch(successToast('Answer has been flagged')),
        onError: () => dispatch(failureToast('Error flagging review')),
      }),
    );
  return (
    <Tappable
      accessibilityRole="button"
      disabled={isFlagged}
      hitSlop={AROUND}
      onPress={flag}
      style={styles.flag}
    >
      <Icons.Flag color={color} isFull={isFlagged} size={16} />
      <Text maxFontSizeMultiplier={1.5} style={[styles.flagText, { color }]}>
        Flag
      </Text>
    </Tappable>
  );
}

/**
 * Passes a bare id and no callbacks, so this button shows no toast of its own. Being disabled
 * after a vote, it offers no way to take the vote back.
 */
function HeartButton({ id, isUpVoted }: { id: number; isUpVoted: boolean }) {
  const dispatch = useAppDispatch();
  return (
    <Tappable
      accessibilityLabel={isUpVoted ? 'answer up-voted' : 'up-vote answer'}
      accessibilityRole="button"
      disabled={isUpVoted}
      hitSlop={AROUND}
      onPress={() => dispatch(upVoteAnswerById(id))}
    >
      <Icons.Heart color={isUpVoted ? Colors.BRAND_PRIMARY : Colors.BLACK} isFull={isUpVoted} />
    </Tappable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Spacing.X12,
  },
  right: { flexDirection: 'row', alignItems: 'center' },
  count: { ...BodyTextStyles.medium, marginLeft: Spacing.X6, marginRight: Spacing.X2 },
  flag: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X1 },
  flagText: { ...BodyTextStyles.extraSmall },
});
