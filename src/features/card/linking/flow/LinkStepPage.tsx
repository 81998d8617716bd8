import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface LinkStepPageProps {
  title: string;
  subtitle?: string;
  /** The way on, at the lower edge. */
  footer?: ReactNode;
  children?: ReactNode;
}

export function LinkStepPage({ title, subtitle, footer, children }: LinkStepPageProps) {
  const paddingBottom = usePaddingBottom();
  return (
    <View style={LayoutStyles.fill}>
      <KeyboardAwareScrollView>
        <View style={styles.page}>
          <Text maxFontSizeMultiplier={1.5} role="heading" style={styles.title}>
            {title}
          </Text>
          {subtitle && (
            <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
              {subtitle}
            </Text>
          )}
          {children}
        </View>
      </KeyboardAwareScrollView>
      {footer && <View style={[styles.footer, { paddingBottom }]}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT },
  title: HeadingTextStyles.title1,
  subtitle: { ...BodyTextStyles.medium, color: Colors.GRAY_700 },
  footer: { gap: Spacing.X2, paddingHorizontal: Spacing.GUTTER_TEXT, paddingTop: Spacing.X3 },
});
