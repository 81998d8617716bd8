import {
  getActionFromState,
  type NavigationContainerRefWithCurrent,
  type NavigationState,
  TabActions,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackKey } from '@/platform/backKey';
import { Linking } from '@/platform/linking';
import type { useDeepLinking } from '../links/useDeepLinking';

type Navigation = NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;
type Links = ReturnType<typeof useDeepLinking>['linking'];

/** The states of the navigators around the current page, the outer ones first. */
function navigatorsAround(state?: NavigationState): NavigationState[] {
  const inner = state?.routes[state.index]?.state as NavigationState | undefined;
  return state ? [state, ...navigatorsAround(inner)] : [];
}

/** Goes back as phones do: from the first page of a tab to the first tab. */
function goBack(navigation: Navigation): void {
  const navigators = navigatorsAround(navigation.getRootState());
  const tabs = navigators.find(({ type }) => type === 'tab');
  // An open drawer is an entry in the history of its navigator.
  const canStayInTab = navigators.some(
    (state) => state !== tabs && (state.history?.length ?? state.index + 1) > 1,
  );
  if (!tabs || canStayInTab) navigation.goBack();
  else if (tabs.index > 0) navigation.dispatch(TabActions.jumpTo(tabs.routeNames[0] ?? ''));
}

/**
 * Handles the back key and links to this app in browsers. On phones, the navigators do that
 * themselves.
 */
export function useBrowserKeysAndLinks(navigation: Navigation, linking: Links): void {
  useEffect(
    () =>
      onBackKey(() => {
        if (navigation.isReady() && navigation.canGoBack()) goBack(navigation);
      }),
    [navigation],
  );
  useEffect(
    () =>
      Linking.onOwnPath((path) => {
        const state = linking.getStateFromPath(path);
        const action = state && getActionFromState(state, linking.config);
        if (action) navigation.dispatch(action);
      }),
    [navigation, linking],
  );
}
