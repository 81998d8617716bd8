/*
 * Gives the tracker's states a common heading and text.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Heading } from '@/ui/text/Heading';
import { useLineBreaks } from '@/ui/text/useLineBreaks';
import { OrderTrackerStyles } from '../OrderTrackerStyles';

interface StatusTextsProps {
  title: string;
  /**
   * A string gets its line breaks from `withLineBreaks`, like the title. Other nodes are passed on
   * unchanged, so they have to bring their own.
   */
  text: ReactNode;
}

export function StatusTexts({ title, text }: StatusTextsProps) {
  const withLineBreaks = useLineBreaks();
  return (
    <>
      <Heading style={OrderTrackerStyles.title}>{withLineBreaks(title)}</Heading>
      <Text maxFontSizeMultiplier={1.5} style={OrderTrackerStyles.text}>
        {typeof text === 'string' ? withLineBreaks(text) : text}
      </Text>
    </>
  );
}
