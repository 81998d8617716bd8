/*
 * Draws a question with its votes, author, a button to answer it, and its answers. The voting and
 * the answers are left to their own components, so this one only handles the "Answer" button.
 * Pressing it opens the input screen for the question, provided that `useCustomersOnly` lets the
 * shopper through.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { ProductQuestionsStackScreens } from '@/core/routes';
import { PillButton } from '@/ui/buttons/PillButton';
import { Hr } from '@/ui/headers/Hr';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { customerQuestionsAnswerPressEvent } from '../events';
import { useCustomersOnly } from '../writing/useCustomersOnly';
import { AuthorLine } from './AuthorLine';
import {
  type ProductQuestionProps,
  ProductQuestionsAnswerBlock,
} from './ProductQuestionsAnswerBlock';
import { ProductQuestionUpVote } from './ProductQuestionUpVote';

/** A question with its answers, and a button to add one. */
export function ProductQuestionCard({ question, productId, initialIsOpen }: ProductQuestionProps) {
  const navigation = useNavigation();
  const customersOnly = useCustomersOnly();
  const { id, answerCount } = question;

  // The event is logged inside the wrapped function, so a guest who is sent to sign in isn't
  // counted as having pressed to answer.
  const answer = customersOnly(() => {
    customerQuestionsAnswerPressEvent();
    // The question is both the target and the selected entry: for question 7, `questionId` and
    // `selectedId` are 7. There is no `answerId` or `isReply` here, unlike the parameters that
    // `AnswerActionsRow` passes for a reply.
    navigation.navigate(ProductQuestionsStackScreens.PRODUCT_QUESTION_INPUT, {
      questionId: id,
      selectedId: id,
      productId,
    });
  });
  // The text beside the button is emptied and not removed, because `space-between` needs a first
  // child to keep the button on the right. It depends on `answerCount` and not on the answers
  // drawn: with a count of 2 and an empty first answer, the card shows neither "No answer yet" nor
  // any answer.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Text maxFontSizeMultiplier={1.5} style={styles.question}>
          {question.text}
        </Text>
        <ProductQuestionUpVote question={question} />
      </View>
      <AuthorLine text={question} />
      <View style={styles.answer}>
        <Text maxFontSizeMultiplier={1.5} style={styles.noAnswer}>
          {answerCount ? '' : 'No answer yet'}
        </Text>
        <PillButton
          borderColor={Colors.BRAND_PRIMARY}
          onPress={answer}
          text="Answer"
          textColor={Colors.BRAND_PRIMARY}
        />
      </View>
      <Hr marginVertical={0} />
      <ProductQuestionsAnswerBlock
        initialIsOpen={initialIsOpen}
        productId={productId}
        question={question}
      />
    </View>
  );
}

/**
 * `flex: 1` gives the question the width that the votes leave over, so a long text wraps instead
 * of pushing them off the card.
 */
const styles = StyleSheet.create({
  card: {
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X6,
    backgroundColor: Colors.WHITE,
  },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.X3 },
  question: {
    ...BodyTextStyles.medium,
    flex: 1,
    fontFamily: FONT_FAMILY.ROBOTO.BOLD,
    color: Colors.TEXT,
  },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.X3,
    paddingVertical: Spacing.X4,
  },
  noAnswer: { ...BodyTextStyles.medium, flexShrink: 1, color: Colors.TEXT },
});
