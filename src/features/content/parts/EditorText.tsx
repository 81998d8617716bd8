import { type StyleProp, Text, type TextStyle } from 'react-native';

interface EditorTextProps {
  text: string;
  color?: string;
  style?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
  role?: 'heading';
}

/** A text from the content service. Renders nothing if it is empty. */
export const EditorText = ({
  text,
  color,
  style,
  maxFontSizeMultiplier = 1.5,
  role,
}: EditorTextProps) =>
  text !== '' && (
    <Text
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      role={role}
      style={[style, !!color && { color }]}
    >
      {text}
    </Text>
  );
