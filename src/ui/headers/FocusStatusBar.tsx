import { StatusBar } from 'react-native';
import { useIsShown } from '@/ui/screens/useIsShown';

/** "default" means dark icons, for light pages. */
export type BarStyle = 'default' | 'dark-content' | 'light-content';

/**
 * Sets the color of the status bar's icons while its page is shown. The status bar has no background
 * of its own: the page is visible behind it.
 */
export function FocusStatusBar({ barStyle = 'default' }: { barStyle?: BarStyle }) {
  if (!useIsShown()) return null;
  return <StatusBar barStyle={barStyle === 'default' ? 'dark-content' : barStyle} />;
}
