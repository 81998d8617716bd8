/*
 * Draws a text as a heading or plain text, with a limit on how far the system's font size can
 * enlarge it.
 */
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { Heading } from '@/ui/text/Heading';

interface EditorTextProps {
  text: string;
  color?: string;
  style?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
  isHeading?: boolean;
}

/** A text from the content service. Renders nothing if it is empty. */
export function EditorText({
  text,
  color,
  style,
  maxFontSizeMultiplier = 1.5,
  isHeading = false,
}: EditorTextProps) {
  if (text === '') return null;
  const Words = isHeading ? Heading : Text;
  // `color` comes last and overrides `style`; an empty one changes nothing.
  return (
    <Words maxFontSizeMultiplier={maxFontSizeMultiplier} style={[style, !!color && { color }]}>
      {text}
    </Words>
  );
}
