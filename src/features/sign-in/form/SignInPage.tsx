import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PageHeader } from '@/ui/headers/PageHeader';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/** Space for the button below the password field. */
const BELOW_FIELD = 140;
/** In windows of at least this height, the gaps are larger. */
const TALL = 800;

/** The layout of the sign-in pages. The close button returns to where the shopper was. */
export function SignInPage({ title, children }: { title: string; children: ReactNode }) {
  const paddingBottom = usePaddingBottom();
  const { height } = useWindowDimensions();
  const gap = height < TALL ? Spacing.X5 : Spacing.X8;
  return (
    <>
      <PageHeader backIconVariant="close" title={title} />
      <KeyboardAwareScrollView
        clearance={BELOW_FIELD}
        contentContainerStyle={[styles.content, { gap, paddingBottom }]}
        style={styles.page}
      >
        {children}
      </KeyboardAwareScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { paddingHorizontal: Spacing.GUTTER_TEXT, paddingTop: Spacing.X6 },
});
