import { StyleSheet, View } from 'react-native';
import { FlowPage, type FlowPageProps } from '@/ui/screens/FlowPage';
import { Spacing } from '@/ui/theme/spacing';

/** A step of the link flow, with space around its fields. */
export const LinkStepPage = ({ children, ...page }: FlowPageProps) => (
  <FlowPage {...page}>
    <View style={styles.answer}>{children}</View>
  </FlowPage>
);

const styles = StyleSheet.create({
  answer: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
});
