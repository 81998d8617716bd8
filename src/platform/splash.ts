import * as SplashScreen from 'expo-splash-screen';
import { guarded } from './optionalModule';

/** The splash screen, which shows while the app starts. */
export const Splash = {
  keep: (): void => {
    guarded('The splash screen', SplashScreen.preventAutoHideAsync);
  },
  hide: (): void => {
    guarded('The splash screen', SplashScreen.hideAsync);
  },
};
