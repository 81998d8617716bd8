/*
 * Shows what a shopper is responding to: an answer or reply if one is named and has text,
 * otherwise the question itself. The target is looked up among the question's answers by id. The
 * two layouts differ, since the upvote control appears beside a question but not beside an answer.
 */
import { StyleSheet, Text, View } from 'react-native';
import { HyperText } from '@/ui/text/HyperText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { findAnswer } from '../answers';
import { AuthorLine } from '../cards/AuthorLine';
import { ProductQuestionUpVote } from '../cards/ProductQuestionUpVote';
import type { QuestionsModel } from '../models';

interface WhatIsAnsweredProps {
  question: QuestionsModel;
  /** The id of the answer or reply to respond to. */
  replyTo?: number;
}

/** The text that the shopper is responding to. */
export function WhatIsAnswered({ question, replyTo }: WhatIsAnsweredProps) {
  // Compares with undefined rather than testing for truth, so an id of 0 would still be looked up.
  const answer = replyTo === undefined ? undefined : findAnswer(question.answers, replyTo);
  // An unknown id and an answer without text both fall through to the question, so the form still
  // shows some context.
  if (answer?.text) {
    return (
      <View style={styles.texts}>
        <HyperText style={styles.answer} text={answer.text} />
        <AuthorLine text={answer} />
      </View>
    );
  }
  return (
    <View style={styles.row}>
      <View style={[styles.texts, styles.wide]}>
        <Text maxFontSizeMultiplier={1.5} style={styles.question}>
          {question.text}
        </Text>
        <AuthorLine text={question} />
      </View>
      <ProductQuestionUpVote question={question} />
    </View>
  );
}

/**
 * `wide` is added only to the question's texts, which share their row with the upvote control and
 * take the width that is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.X3 },
  texts: { gap: Spacing.X1 },
  wide: { flex: 1 },
  answer: { ...BodyTextStyles.small, color: Colors.TEXT },
  question: { ...BodyTextStyles.medium, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
});
