import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Content } from '@/features/content/frame/Content';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Spacing } from '@/ui/theme/spacing';

interface LinkErrorPageProps {
  /** What the editors say of the failure. */
  contentId: string;
  /** The ways on. */
  children: ReactNode;
}

export const LinkErrorPage = ({ contentId, children }: LinkErrorPageProps) => (
  <SheetBody>
    <View style={styles.text}>
      <Content contentId={contentId} />
    </View>
    <View style={styles.buttons}>{children}</View>
  </SheetBody>
);

const styles = StyleSheet.create({
  // Keeps its room while the text loads.
  text: { minHeight: 160 },
  buttons: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT, paddingTop: Spacing.X4 },
});
