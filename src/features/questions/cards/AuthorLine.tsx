import { StyleSheet, Text } from 'react-native';
import { getFormattedDate } from '@/core/dates/format';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectDisplayName } from '../answers';
import type { UserModel } from '../models';

export const formatDay = (date: string) => getFormattedDate(date, 'MMM D, YYYY');

interface AuthorLineProps {
  /** A question, an answer or a reply. */
  text: { user: UserModel; dateCreated: string };
}

/** The author and the date of a question, answer or reply. */
export const AuthorLine = ({ text: { user, dateCreated } }: AuthorLineProps) => (
  <Text maxFontSizeMultiplier={1.5} style={AuthorLineStyles.text}>
    {[selectDisplayName(user), formatDay(dateCreated)].filter(Boolean).join(' • ')}
  </Text>
);

export const AuthorLineStyles = StyleSheet.create({
  text: { ...BodyTextStyles.extraSmall, lineHeight: 20, color: Colors.GRAY_500 },
});
