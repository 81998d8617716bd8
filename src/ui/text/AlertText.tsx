import { useEffect } from 'react';
import { Text, type TextProps } from 'react-native';
import { announceOnPhones } from '@/platform/announce';

/** A text that screen readers read as soon as it appears. */
export function AlertText({ children, ...text }: TextProps & { children: string }) {
  useEffect(() => announceOnPhones(children), [children]);
  return (
    <Text maxFontSizeMultiplier={1.5} role="alert" {...text}>
      {children}
    </Text>
  );
}
