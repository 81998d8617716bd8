/*
 * Draws six bars, each about as high as a line of text, where a text will appear, with an optional
 * spinner laid over them.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/**
 * Each entry is the width of one bar, relative to the space inside the margins. The shorter third
 * and sixth bars look like the last lines of two paragraphs.
 */
const LINES: DimensionValue[] = ['100%', '100%', '90%', '100%', '100%', '80%'];

/** A placeholder for a text that is loading. */
export const ProductDetailsScreenLoader = ({ showSpinner }: { showSpinner: boolean }) => (
  <View style={styles.place}>
    {LINES.map((width, line) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
      <View key={line} style={[styles.line, { width }]} />
    ))}
    {showSpinner && (
      <View style={StyleSheet.absoluteFill}>
        <FullScreenActivityIndicator />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  place: { marginHorizontal: Spacing.GUTTER_TEXT, marginTop: Spacing.X4 },
  line: { height: 16, marginBottom: Spacing.X2, backgroundColor: Colors.GRAY_100 },
});
