/*
 * Draws a spinner with a text under it. An omitted `color` is passed on as undefined, so the
 * default of `LoadingIndicator` applies, while the size of 36 set here replaces its smaller
 * default.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { HeadingTextStyles } from '@/ui/theme/type';
import { LoadingIndicator } from './LoadingIndicator';

interface FullScreenActivityIndicatorProps {
  color?: string;
  size?: number;
  /**
   * If omitted, the text element is still drawn, empty and with its margin.
   */
  loadingText?: string;
}

export function FullScreenActivityIndicator({
  color,
  size = 36,
  loadingText,
}: FullScreenActivityIndicatorProps) {
  return (
    <View style={LayoutStyles.center}>
      <LoadingIndicator color={color} size={size} />
      <Text style={styles.text}>{loadingText}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...HeadingTextStyles.title5, color: Colors.GRAY_700, marginTop: Spacing.X5 },
});
