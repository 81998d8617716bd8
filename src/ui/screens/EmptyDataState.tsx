/*
 * Draws a centered notice with a title, a subtitle, optional content and an optional button. Both
 * texts go through the function from `useLineBreaks` before they are drawn. Whether there is a
 * button depends on `onPress` alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { Heading } from '@/ui/text/Heading';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles, HeadingTextStyles } from '@/ui/theme/type';

interface EmptyDataStateProps {
  title: string;
  subtitle: string;
  /** The color of both texts. */
  color?: string;
  /**
   * Has no effect without `onPress`.
   */
  buttonText?: string;
  /**
   * Leave this out where there is nothing to retry or open: the button is then not drawn, even if
   * `buttonText` is set.
   */
  onPress?: () => void;
  /** Drawn between the texts and the button. */
  children?: ReactNode;
}

/** Shown in place of an empty list. */
export function EmptyDataState({
  title,
  subtitle,
  color,
  buttonText = 'Try Again',
  onPress,
  children,
}: EmptyDataStateProps) {
  // The hook returns a function, so it is called once here and then used for both texts.
  const withLineBreaks = useLineBreaks();
  // `color` is added after the base styles and so replaces their color. When it is undefined, that
  // style entry is ignored and the title and subtitle keep their own colors.
  return (
    <View style={[LayoutStyles.center, styles.notice]}>
      <Heading style={[styles.title, color && { color }]}>{withLineBreaks(title)}</Heading>
      <Text maxFontSizeMultiplier={1.5} style={[styles.subtitle, color && { color }]}>
        {withLineBreaks(subtitle)}
      </Text>
      {children}
      {onPress && (
        <View style={styles.button}>
          <GlobalButton onPress={onPress} title={buttonText} />
        </View>
      )}
    </View>
  );
}

/**
 * The `gap` spaces only what is drawn, so a notice without children or a button has no empty space
 * in their place. `stretch` lets the button take the full width inside the padding, although the
 * texts are centered.
 */
const styles = StyleSheet.create({
  notice: { gap: Spacing.X4, padding: Spacing.GUTTER_TEXT },
  title: { ...HeadingTextStyles.title3, textAlign: 'center' },
  subtitle: { ...BodyTextStyles.medium, color: Colors.TEXT_SUBTLE, textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
