/*
 * Lays out one step of a flow: an error box, then a scrolling area with the title, the subtitle
 * and the children, then a bar with the footer. The error box and the bar are siblings of the
 * scroll view, so they don't scroll away with the fields. The title also names the whole page for
 * screen readers, through an id that the heading shares with the outer view.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { Heading } from '@/ui/text/Heading';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';
import { BottomBar } from './BottomBar';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

export interface FlowPageProps {
  /**
   * Handed on even when it is undefined, so what appears without a message is up to `ErrorBox`.
   */
  errorMessage?: string;
  /** Called by the "Try Again" button of the error. */
  onTryAgain?: () => void;
  /**
   * Without a title, or with an empty one, the page is no group either, because the label would
   * refer to a heading that isn't drawn.
   */
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  /** Usually the button to the next step. It is always visible. */
  footer?: ReactNode;
}

/** One step of a flow. */
export function FlowPage({
  errorMessage,
  onTryAgain,
  title,
  subtitle,
  children,
  footer,
}: FlowPageProps) {
  const withLineBreaks = useLineBreaks();
  // Unique for each mounted page, so that two steps that are mounted together don't take their
  // names from each other's headings.
  const titleId = useId();
  // A step can focus its first field. Screen readers then read the title of the group around it.
  const group = title ? ({ role: 'group', 'aria-labelledby': titleId } as const) : undefined;
  return (
    <View {...group} style={styles.page}>
      <ErrorBox message={errorMessage} onPress={onTryAgain} />
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        {title && (
          <Heading id={titleId} style={styles.title}>
            {withLineBreaks(title)}
          </Heading>
        )}
        {subtitle && (
          <Text maxFontSizeMultiplier={1.5} style={styles.subtitle}>
            {withLineBreaks(subtitle)}
          </Text>
        )}
        {children}
      </KeyboardAwareScrollView>
      {footer && (
        <BottomBar>
          <View style={styles.footer}>{footer}</View>
        </BottomBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.WHITE },
  content: { paddingTop: Spacing.X8, paddingBottom: Spacing.X6 },
  title: {
    ...HeadingTextStyles.title2,
    fontSize: 28,
    lineHeight: 36,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    color: Colors.TEXT,
  },
  subtitle: {
    ...BodyTextStyles.medium,
    marginTop: Spacing.X2,
    marginBottom: Spacing.X4,
    paddingHorizontal: Spacing.GUTTER_TEXT,
    color: Colors.TEXT_SUBTLE,
  },
  footer: { gap: Spacing.X3 },
});
