import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';
import { returnTo } from '@/ui/screens/ways';

type Tab = (typeof BottomTabs)[keyof typeof BottomTabs];

/**
 * Returns a function that closes the scanner and opens a tab, optionally with one of its screens.
 */
export function useLeaveScanner() {
  // Use the app's main stack, because the scanner's own one is closed.
  const app = useNavigation<NavigationProp<ParamListBase>>().getParent();

  return (tab: Tab, screen?: string, params?: object) =>
    app &&
    returnTo(app, RootStackScreens.MAIN, {
      screen: MainStackScreens.HOME,
      params: { screen: tab, params: screen && { screen, params, initial: false } },
    });
}
