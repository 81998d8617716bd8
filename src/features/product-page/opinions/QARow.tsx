/*
 * Draws one question as a card, with the answer that `selectBestAnswer` picks from its list. If
 * that gives nothing, the card says that there is no answer yet.
 */
import { StyleSheet, Text, View } from 'react-native';
import { selectBestAnswer } from '@/features/questions/answers';
import type { QuestionsModel } from '@/features/questions/models';
import { HyperText } from '@/ui/text/HyperText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';

/** A question with its best answer. */
export function QARow({ question: { text, answers } }: { question: QuestionsModel }) {
  // The last answer marked as best wins, or else the first one: `Yes` followed by a marked `Very`
  // gives `Very`, while `Always` and `No` without a mark give `Always`.
  const answer = selectBestAnswer(answers);
  return (
    <View style={styles.card}>
      <Text maxFontSizeMultiplier={1.5} style={styles.question}>
        {`Q: ${text}`}
      </Text>
      {answer ? (
        <View style={styles.answer}>
          <Text maxFontSizeMultiplier={1.5} style={styles.label}>
            {'A: '}
          </Text>
          <View style={styles.answerText}>
            <HyperText style={styles.text} text={answer} />
          </View>
        </View>
      ) : (
        <Text maxFontSizeMultiplier={1.5} style={styles.question}>
          No answer yet
        </Text>
      )}
    </View>
  );
}

/**
 * `answerText` takes the width that the label leaves free, so a long answer wraps beside `A: ` and
 * does not run under it.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacing.X1,
    padding: Spacing.GUTTER,
    borderWidth: 1,
    borderColor: Colors.GRAY_100,
    borderRadius: 4,
    backgroundColor: Colors.WHITE,
  },
  question: { ...BodyTextStyles.small, fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.TEXT },
  answer: { flexDirection: 'row' },
  answerText: { flex: 1 },
  label: { ...BodyTextStyles.small, fontFamily: FONT_FAMILY.ROBOTO.MEDIUM, color: Colors.TEXT },
  text: { ...BodyTextStyles.small, color: Colors.TEXT },
});
