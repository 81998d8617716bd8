import { useNavigation } from '@react-navigation/native';
import type { ParamsOf } from '@/core/routeParams';
import { MainStackScreens, RootStackScreens } from '@/core/routes';
import { returnTo } from '@/ui/screens/navigation';

/** Returns a function that closes the scanner and opens a tab or a page in it. */
export function useLeaveScanner() {
  // Use the app's main stack, because the scanner's own one is closed.
  const app = useNavigation().getParent();

  return (params: ParamsOf<typeof MainStackScreens.HOME>) =>
    app && returnTo(app, RootStackScreens.MAIN, { screen: MainStackScreens.HOME, params });
}
