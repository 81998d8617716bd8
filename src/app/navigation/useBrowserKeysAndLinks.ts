/*
 * Connects browser input to the navigation container through two separate effects, so a new
 * `linking` object renews only the link subscription and leaves the key handler in place.
 */
import {
  getActionFromState,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { onBackKey } from '@/platform/interaction/backKey';
import { Linking } from '@/platform/linking';
import type { useDeepLinking } from '../links/useDeepLinking';

type Navigation = NavigationContainerRefWithCurrent<ReactNavigation.RootParamList>;
type Links = ReturnType<typeof useDeepLinking>['linking'];

/**
 * Handles the back key and links to this app in browsers. On phones, the navigators do that
 * themselves.
 */
export function useBrowserKeysAndLinks(navigation: Navigation, linking: Links): void {
  useEffect(
    () =>
      onBackKey(() => {
        // The ref can't be used before the container is ready, so an early key press does nothing.
        if (navigation.isReady() && navigation.canGoBack()) navigation.goBack();
      }),
    [navigation],
  );
  useEffect(
    () =>
      Linking.onOwnPath((path) => {
        const state = linking.getStateFromPath(path);
        // A path without a matching state, or a state without an action, leaves the current page
        // open.
        const action = state && getActionFromState(state, linking.config);
        if (action) navigation.dispatch(action);
      }),
    [navigation, linking],
  );
}
