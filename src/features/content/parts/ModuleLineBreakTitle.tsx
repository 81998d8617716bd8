/*
 * Draws a title as one heading text per line, so that an editor can choose the line breaks.
 */
import { StyleSheet, Text, type TextStyle } from 'react-native';

/** Splits a title into lines, which are separated by "|". */
const titleLines = (title: string): string[] =>
  title.replace('\\n', '').replace('| ', '|').split('|');

interface ModuleLineBreakTitleProps {
  title?: string | null;
  titleStyle?: TextStyle;
}

export function ModuleLineBreakTitle({ title, titleStyle }: ModuleLineBreakTitleProps) {
  if (!title) return null;
  const lines = titleLines(title);
  // 'New|Arrivals' gives two texts. The first loses its bottom margin to sit close to the second,
  // and the last keeps the margin of `titleStyle`.
  return lines.map((line, position) => (
    <Text
      key={position}
      maxFontSizeMultiplier={1.5}
      role="heading"
      style={[titleStyle, position < lines.length - 1 && styles.notLast]}
    >
      {line}
    </Text>
  ));
}

const styles = StyleSheet.create({ notLast: { marginBottom: 0 } });
