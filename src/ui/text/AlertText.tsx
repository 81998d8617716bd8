import { use, useEffect } from 'react';
import { Text, type TextProps } from 'react-native';
import { announceOnPhones } from '@/platform/announce';
import { IsHidden } from '../screens/useIsShown';

/**
 * A text that screen readers read as soon as it appears. On a hidden page, as behind the wallet's
 * lock, that is when the page is shown again.
 */
export function AlertText({ children, ...text }: TextProps & { children: string }) {
  const isHidden = use(IsHidden);
  useEffect(() => {
    if (!isHidden) announceOnPhones(children);
  }, [children, isHidden]);
  return (
    <Text maxFontSizeMultiplier={1.5} role="alert" {...text}>
      {children}
    </Text>
  );
}
