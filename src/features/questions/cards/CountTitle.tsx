import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

/** Says over a list how many questions it has. */
export const CountTitle = ({ text }: { text: string }) => (
  <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    ...HeadingTextStyles.title5,
    paddingHorizontal: Spacing.GUTTER,
    paddingVertical: Spacing.X4,
    color: Colors.GRAY_700,
  },
});
