import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { OrderTrackerStyles } from '../OrderTrackerStyles';

interface StatusTextsProps {
  title: string;
  text: ReactNode;
}

export function StatusTexts({ title, text }: StatusTextsProps) {
  const withLineBreaks = useLineBreaks();
  return (
    <>
      <Text
        maxFontSizeMultiplier={1.5}
        role="heading"
        textBreakStrategy="balanced"
        style={OrderTrackerStyles.title}
      >
        {withLineBreaks(title)}
      </Text>
      <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.text}>
        {typeof text === 'string' ? withLineBreaks(text) : text}
      </Text>
    </>
  );
}
