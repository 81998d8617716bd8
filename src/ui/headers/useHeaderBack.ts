import { type ParamListBase, StackActions, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SimpleRouteName } from '@/core/routeParams';
import { RootStackScreens } from '@/core/routes';
import { allowNextTapSoon } from '@/platform/interaction/strayTaps';
import { returnTo } from '@/ui/screens/navigation';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

export interface HeaderBackOptions {
  onGoBackFunction?: () => void;
  /** Only calls `onGoBackFunction` and doesn't navigate, as between the steps of one screen. */
  overrideBackFunction?: boolean;
  alternateScreenForNavigation?: SimpleRouteName;
}

/** Whether the screen was opened from another stack, and goes back there. */
export function useIsVisit(): boolean {
  const { returnScreen, returnScreenParams } = useParams();
  return !!returnScreen && !!returnScreenParams;
}

/** What the back control of a header does. A second tap while the screen closes does nothing. */
export function useHeaderBack({
  onGoBackFunction,
  overrideBackFunction = false,
  alternateScreenForNavigation,
}: HeaderBackOptions): () => void {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const { returnScreen, returnScreenParams, returnPage } = useParams();
  const whileOpen = useWhileOpen();

  function goBack() {
    if (navigation.canGoBack()) navigation.goBack();
    // This is a route of the root navigator, which handles the action from any stack.
    else navigation.dispatch(StackActions.replace(RootStackScreens.MAIN));
  }

  return whileOpen(() => {
    allowNextTapSoon();
    if (alternateScreenForNavigation) {
      returnTo(navigation, alternateScreenForNavigation);
      onGoBackFunction?.();
    } else if (returnScreen && !overrideBackFunction) {
      const returns = navigation.canGoBack() && returnScreenParams;
      goBack();
      if (!returns) return;
      returnTo(navigation, returnScreen, returnScreenParams);
      if (returnPage) navigation.navigate<string>(returnPage.name, returnPage.params);
    } else {
      onGoBackFunction?.();
      if (!overrideBackFunction) goBack();
    }
  });
}
