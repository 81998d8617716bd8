/*
 * Draws a heading in the style of the question lists. The caller passes the finished text, count
 * included, because nothing is counted or formatted here.
 */
import { StyleSheet } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/** The heading of a list with its number of questions. */
export const CountTitle = ({ text }: { text: string }) => (
  <Heading style={styles.title}>{text}</Heading>
);

const styles = StyleSheet.create({
  title: {
    ...HeadingTextStyles.title5,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
    color: Colors.GRAY_700,
  },
});
