/*
 * Shows a centered notice in place of an empty list, with texts that the caller can replace.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface NoActivityProps {
  title?: string;
  body?: string;
}

/**
 * The defaults also apply to an explicit undefined, so a caller can pass on its own optional text
 * unchecked.
 */
export const NoActivity = ({
  title = 'No Activity',
  body = 'Your activity will appear here',
}: NoActivityProps) => (
  <View style={styles.notice}>
    <Text maxFontSizeMultiplier={1.5} style={styles.title}>
      {title}
    </Text>
    <Text maxFontSizeMultiplier={1.5} style={styles.body}>
      {body}
    </Text>
  </View>
);

/**
 * Without "as const", textAlign would have the type string, which text styles don't accept.
 */
const gray = { color: Colors.GRAY_500, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  notice: { gap: Spacing.X3, padding: Spacing.X12 },
  title: { ...HeadingTextStyles.title3, ...gray },
  body: { ...BodyTextStyles.medium, ...gray },
});
