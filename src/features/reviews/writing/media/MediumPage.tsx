import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** A page to preview a photo or video before it is added to the review. */
export const MediumPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <KeyboardAwareScrollView contentContainerStyle={styles.content} style={styles.page}>
    <PageHeader backText="Cancel" title={title} />
    {children}
  </KeyboardAwareScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT },
});
