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
import { type ReturnPage, returnTo } from '@/ui/screens/ways';

export interface HeaderBackOptions {
  onGoBackFunction?: () => void;
  /** Only calls `onGoBackFunction` and doesn't navigate, as between the steps of one screen. */
  overrideBackFunction?: boolean;
  alternateScreenForNavigation?: string;
  alternateScreenForNavigationParams?: object;
}

/** Parameters of a route. If both are given, the back control leads to `returnScreen`. */
interface ReturnRoute {
  returnScreen?: string | null;
  returnScreenParams?: object | null;
  /** Opens on top of `returnScreen`. */
  returnPage?: ReturnPage;
}

const useReturnRoute = (): ReturnRoute =>
  useRoute<RouteProp<Record<string, ReturnRoute | undefined>>>().params ?? {};

/** Whether the screen was opened from another stack, and goes back there. */
export function useIsVisit(): boolean {
  const { returnScreen, returnScreenParams } = useReturnRoute();
  return !!returnScreen && !!returnScreenParams;
}

/** What the back control of a header does. A second tap while the screen closes does nothing. */
export function useHeaderBack({
  onGoBackFunction,
  overrideBackFunction = false,
  alternateScreenForNavigation,
  alternateScreenForNavigationParams,
}: HeaderBackOptions): () => void {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { returnScreen, returnScreenParams, returnPage } = useReturnRoute();
  const whileOpen = useWhileOpen();

  function goBack() {
    if (navigation.canGoBack()) navigation.goBack();
    // This is a route of the root navigator, which handles the action from any stack.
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
      if (!returns) return;
      returnTo(navigation, returnScreen, returnScreenParams);
      if (returnPage) navigation.navigate(returnPage.name, returnPage.params);
    } else {
      onGoBackFunction?.();
      if (!overrideBackFunction) goBack();
    }
  });
}
