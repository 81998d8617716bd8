/*
 * Draws a centered title with a centered paragraph below it. Both sit in a fragment, so the
 * parent's layout decides the space between them. The paragraph follows the system's font size up
 * to 1.5 times.
 */
import { StyleSheet, Text } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

export const VehicleTexts = ({ title, text }: { title: string; text: string }) => (
  <>
    <Heading style={styles.title}>{title}</Heading>
    <Text maxFontSizeMultiplier={1.5} style={styles.text}>
      {text}
    </Text>
  </>
);

const styles = StyleSheet.create({
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  text: { ...BodyTextStyles.large, color: Colors.NEUTRAL_DARK, textAlign: 'center' },
});
