import { type StyleProp, Text, type TextStyle } from 'react-native';

interface EditorTextProps {
  text: string;
  color?: string;
  style?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
}

/** A text as the editors wrote and coloured it. An empty one takes no room. */
export const EditorText = ({ text, color, style, maxFontSizeMultiplier = 1.5 }: EditorTextProps) =>
  text !== '' && (
    <Text maxFontSizeMultiplier={maxFontSizeMultiplier} style={[style, !!color && { color }]}>
      {text}
    </Text>
  );
