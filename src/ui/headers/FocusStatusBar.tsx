import { StatusBar } from 'react-native';
import { useIsShown } from '@/ui/screens/useIsShown';
import { Colors } from '@/ui/theme/colors';

/** "default" means dark text on white. */
export type BarStyle = 'default' | 'dark-content' | 'light-content';

interface FocusStatusBarProps {
  barStyle?: BarStyle;
  backgroundColor?: string;
}

/** Sets the style of the phone's status bar while its page is shown. */
export function FocusStatusBar({ barStyle = 'default', backgroundColor }: FocusStatusBarProps) {
  if (!useIsShown()) return null;
  const isLight = barStyle === 'light-content';
  const usual = isLight ? Colors.GRAY_900 : Colors.WHITE;
  return (
    <StatusBar
      backgroundColor={backgroundColor ?? usual}
      barStyle={isLight ? barStyle : 'dark-content'}
    />
  );
}
