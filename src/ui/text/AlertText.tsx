import { useEffect } from 'react';
import { Text, type TextProps } from 'react-native';
import { announceOnPhones } from '@/platform/announce';
import { useIsShown } from '../screens/useIsShown';

/**
 * A text that screen readers read as soon as it appears. On a hidden page, as behind the wallet's
 * lock, that is when the page is shown again.
 */
export function AlertText({ children, ...text }: TextProps & { children: string }) {
  const isShown = useIsShown();
  useEffect(() => {
    if (!isShown) return;
    // A page that starts to load when it appears may replace the text at once.
    const announcement = setTimeout(() => announceOnPhones(children));
    return () => clearTimeout(announcement);
  }, [children, isShown]);
  return (
    <Text maxFontSizeMultiplier={1.5} role="alert" {...text}>
      {children}
    </Text>
  );
}
