import { StyleSheet, type TextStyle } from 'react-native';
import { Heading } from './Heading';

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
  return lines.map((line, position) => (
    <Heading
      // biome-ignore lint/suspicious/noArrayIndexKey: the lines are identified by position
      key={position}
      style={[titleStyle, position < lines.length - 1 && styles.notLast]}
    >
      {line}
    </Heading>
  ));
}

const styles = StyleSheet.create({ notLast: { marginBottom: 0 } });
