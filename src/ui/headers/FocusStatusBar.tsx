import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { Colors } from '@/ui/theme/colors';

/** "default" is dark on white. */
export type BarStyle = 'default' | 'dark-content' | 'light-content';

interface FocusStatusBarProps {
  barStyle?: BarStyle;
  backgroundColor?: string;
}

/** Sets the phone's status bar for as long as its screen is the open one. */
export function FocusStatusBar({ barStyle = 'default', backgroundColor }: FocusStatusBarProps) {
  if (!useIsFocused()) return null;
  const isLight = barStyle === 'light-content';
  const usual = isLight ? Colors.GRAY_900 : Colors.WHITE;
  return (
    <StatusBar
      backgroundColor={backgroundColor ?? usual}
      barStyle={isLight ? barStyle : 'dark-content'}
    />
  );
}
