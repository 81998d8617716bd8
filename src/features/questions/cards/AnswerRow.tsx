/*
 * Draws one answer with its author, purchase details and action buttons, then draws each of its
 * replies with the same component. The recursion ends at an entry without replies. `productId` and
 * `questionId` are handed down unchanged, because the action row needs them at every depth.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Hr } from '@/ui/headers/Hr';
import { HyperText } from '@/ui/text/HyperText';
import { VerifiedTag } from '@/ui/text/VerifiedTag';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, FONT_FAMILY } from '@/ui/theme/type';
import { AnswerActionsRow, type AnswerProps } from './AnswerActionsRow';
import { AuthorLine, AuthorLineStyles, formatDay } from './AuthorLine';

/** An answer with its replies. */
export function AnswerRow({ answer, isReply = false, ...place }: AnswerProps) {
  // `place` holds the remaining props, `productId` and `questionId`. `isReply` is taken out, so
  // that nested rows set it themselves.
  const { bestAnswer, isStaff, purchaseDate, replies, text } = answer;
  // An empty or unreadable date gives "", which leaves out the "Purchased" line. The verified tag
  // checks the raw `purchaseDate` instead, so a value like "once" still shows the tag but no date.
  const purchased = formatDay(purchaseDate);
  // An entry without text hides its replies as well, since they are drawn inside it.
  if (!text) return null;
  // Replies are nested inside this view, so the indents add up: a reply to a reply is indented by
  // twice `Spacing.X6`.
  return (
    <View style={isReply && styles.reply}>
      <Text maxFontSizeMultiplier={1.5} style={styles.text}>
        {bestAnswer && <Text style={styles.best}>{'Best Answer: '}</Text>}
        <HyperText text={text} />
      </Text>
      <View style={styles.author}>
        <View style={styles.who}>
          <AuthorLine text={answer} />
          {purchased !== '' && (
            <Text maxFontSizeMultiplier={1.5} style={AuthorLineStyles.text}>
              {`Purchased ${purchased}`}
            </Text>
          )}
        </View>
        <View style={styles.tags}>
          {isStaff && <VerifiedTag text="QUORVEL EXPERT" textColor={Colors.BRAND_PRIMARY} />}
          {purchaseDate !== '' && <VerifiedTag textColor={Colors.BLACK} />}
        </View>
      </View>
      <AnswerActionsRow {...place} answer={answer} isReply={isReply} />
      <Hr marginVertical={0} />
      {replies.map((reply) => (
        <AnswerRow {...place} answer={reply} isReply key={reply.id} />
      ))}
    </View>
  );
}

/**
 * When the tags don't fit beside the author, they wrap to the next line, and the automatic left
 * margin keeps them at the right edge.
 */
const styles = StyleSheet.create({
  reply: { paddingLeft: Spacing.X6 },
  text: { ...BodyTextStyles.medium, paddingTop: Spacing.X4, color: Colors.TEXT },
  best: { fontFamily: FONT_FAMILY.ROBOTO.BOLD, color: Colors.BRAND_PRIMARY },
  author: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.X2,
    paddingTop: Spacing.X2,
  },
  who: { flexShrink: 1 },
  tags: { alignItems: 'flex-end', gap: Spacing.X1, marginLeft: 'auto' },
});
