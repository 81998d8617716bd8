import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/loaders/LoadingIndicator';
import { Heading } from '@/ui/text/Heading';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';

export const LoadingCarouselView = ({ text }: { text: string }) => (
  <View style={styles.page}>
    <LoadingIndicator size={32} />
    <Heading style={styles.text}>{text}</Heading>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.X4 },
  text: {
    ...BodyTextStyles.medium,
    color: Colors.GRAY_700,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
