/*
 * Draws the centered text of an alert: a heading, then an optional subtitle and body. It returns a
 * fragment, so the parent's padding and layout apply to each text directly.
 */
import { StyleSheet, Text } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface AlertModalBodyProps {
  title: string;
  subtitle?: string;
  body?: string;
}

/**
 * The `!!` turns an empty subtitle or body into `false`, which draws nothing. Without it, the
 * empty string itself would be rendered outside a `Text`.
 */
export function AlertModalBody({ title, subtitle, body }: AlertModalBodyProps) {
  return (
    <>
      <Heading style={styles.title}>{title}</Heading>
      {!!subtitle && (
        <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
          {subtitle}
        </Text>
      )}
      {!!body && (
        <Text maxFontSizeMultiplier={1.5} style={styles.body}>
          {body}
        </Text>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  subtitle: {
    ...BodyTextStyles.large,
    color: Colors.GRAY_700,
    marginTop: Spacing.X1,
    textAlign: 'center',
  },
  body: {
    ...BodyTextStyles.small,
    color: Colors.GRAY_500,
    marginTop: Spacing.X2,
    textAlign: 'center',
  },
});
