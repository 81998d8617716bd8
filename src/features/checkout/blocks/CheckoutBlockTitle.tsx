/*
 * Draws a block's heading, which ignores the system's font scaling.
 */
import { StyleSheet } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

export const CheckoutBlockTitle = ({ title }: { title: string }) => (
  <Heading allowFontScaling={false} style={styles.title}>
    {title}
  </Heading>
);

/**
 * The title brings its own side padding, because CheckoutBlock pads only above and below.
 */
const styles = StyleSheet.create({
  title: {
    ...HeadingTextStyles.title4,
    marginBottom: Spacing.X1,
    paddingHorizontal: Spacing.GUTTER,
    color: Colors.TEXT,
  },
});
