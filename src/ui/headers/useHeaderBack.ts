import {
  type ParamListBase,
  type RouteProp,
  StackActions,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { RootStackScreens } from '@/core/routes';
import { allowNextTapSoon } from '@/platform/strayTaps';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { returnTo } from '@/ui/screens/ways';

export interface HeaderBackOptions {
  onGoBackFunction?: () => void;
  /** Leaves the way back to `onGoBackFunction` alone, as between the pages of one screen. */
  overrideBackFunction?: boolean;
  alternateScreenForNavigation?: string;
  alternateScreenForNavigationParams?: object;
}

/** A screen that was opened with both of these leads back to `returnScreen`. */
interface ReturnRoute {
  returnScreen?: string | null;
  returnScreenParams?: object | null;
}

const useReturnRoute = (): ReturnRoute =>
  useRoute<RouteProp<Record<string, ReturnRoute | undefined>>>().params ?? {};

/** Whether the screen was opened from another stack, and leads back there. */
export function useIsVisit(): boolean {
  const { returnScreen, returnScreenParams } = useReturnRoute();
  return !!returnScreen && !!returnScreenParams;
}

/** Where the back control of a header leads. A second tap on a screen that is leaving does nothing. */
export function useHeaderBack({
  onGoBackFunction,
  overrideBackFunction = false,
  alternateScreenForNavigation,
  alternateScreenForNavigationParams,
}: HeaderBackOptions): () => void {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { returnScreen, returnScreenParams } = useReturnRoute();
  const whileOpen = useWhileOpen();

  function goBack() {
    if (navigation.canGoBack()) navigation.goBack();
    // The root navigator knows this route, whichever stack the screen stands in.
    else navigation.dispatch(StackActions.replace(RootStackScreens.MAIN));
  }

  return whileOpen(() => {
    allowNextTapSoon();
    if (alternateScreenForNavigation) {
      returnTo(navigation, alternateScreenForNavigation, alternateScreenForNavigationParams);
      onGoBackFunction?.();
    } else if (returnScreen && !overrideBackFunction) {
      const returns = navigation.canGoBack() && returnScreenParams;
      goBack();
      if (returns) returnTo(navigation, returnScreen, returnScreenParams);
    } else {
      onGoBackFunction?.();
      if (!overrideBackFunction) goBack();
    }
  });
}
