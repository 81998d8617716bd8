import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { Colors } from '@/ui/theme/colors';

export type BarStyle = 'dark-content' | 'light-content';

interface FocusStatusBarProps {
  barStyle?: BarStyle;
  backgroundColor?: string;
}

/** Sets the phone's status bar for as long as its screen is the open one. */
export function FocusStatusBar({
  barStyle = 'dark-content',
  backgroundColor,
}: FocusStatusBarProps) {
  if (!useIsFocused()) return null;
  const usual = barStyle === 'dark-content' ? Colors.WHITE : Colors.GRAY_900;
  return <StatusBar backgroundColor={backgroundColor ?? usual} barStyle={barStyle} />;
}
