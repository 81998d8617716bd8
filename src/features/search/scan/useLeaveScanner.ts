import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { type BottomTabs, MainStackScreens, RootStackScreens } from '@/core/routes';
import { returnTo } from '@/ui/screens/ways';

type Tab = (typeof BottomTabs)[keyof typeof BottomTabs];

/** Closes the scanner onto a tab, and onto one of its screens when one is given. */
export function useLeaveScanner() {
  // The app's own stack: it is still there when the scanner is gone.
  const app = useNavigation<NavigationProp<ParamListBase>>().getParent();

  return (tab: Tab, screen?: string, params?: object) =>
    app &&
    returnTo(app, RootStackScreens.MAIN, {
      screen: MainStackScreens.HOME,
      params: { screen: tab, params: screen && { screen, params, initial: false } },
    });
}
