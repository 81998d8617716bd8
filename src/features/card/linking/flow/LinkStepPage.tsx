import { StyleSheet, View } from 'react-native';
import { FlowPage, type FlowPageProps } from '@/ui/screens/FlowPage';
import { Spacing } from '@/ui/theme/spacing';

/** One question of the link flow, with room around what answers it. */
export const LinkStepPage = ({ children, ...page }: FlowPageProps) => (
  <FlowPage {...page}>
    <View style={styles.answer}>{children}</View>
  </FlowPage>
);

const styles = StyleSheet.create({
  answer: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
});
