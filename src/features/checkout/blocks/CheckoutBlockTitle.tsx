import { StyleSheet, Text } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';

export const CheckoutBlockTitle = ({ title }: { title: string }) => (
  <Text allowFontScaling={false} role="heading" style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    ...HeadingTextStyles.title4,
    marginBottom: Spacing.X1,
    paddingHorizontal: Spacing.GUTTER,
    color: Colors.TEXT,
  },
});
