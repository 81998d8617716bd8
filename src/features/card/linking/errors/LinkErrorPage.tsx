import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { Content } from '@/features/content/display/Content';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { selectReasonOfLinkingError } from '../selectors';

interface LinkErrorPageProps {
  /** The content that explains the error. */
  contentId: string;
  /** The buttons. */
  children: ReactNode;
}

/**
 * Explains why linking failed. Without a connection the content can't load, so the app shows its
 * own message.
 */
export const LinkErrorPage = ({ contentId, children }: LinkErrorPageProps) => (
  <SheetBody>
    <View style={styles.content}>
      <Content contentId={contentId}>
        <Text style={styles.reason}>{useAppSelector(selectReasonOfLinkingError)}</Text>
      </Content>
    </View>
    <View style={styles.buttons}>{children}</View>
  </SheetBody>
);

const styles = StyleSheet.create({
  // Reserves space for the text while it loads.
  content: { minHeight: 160 },
  reason: { ...BodyTextStyles.medium, padding: Spacing.GUTTER_TEXT, textAlign: 'center' },
  buttons: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT, paddingTop: Spacing.X4 },
});
