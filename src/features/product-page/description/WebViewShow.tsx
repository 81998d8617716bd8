import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import type { AppRoutes } from '@/core/routeParams';

const LONGEST_WAIT = 2500;

const HasArrivedContext = createContext(true);

/** Delays web views, which are slow to create, until the screen's opening animation has ended. */
export function WebViewShowProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation<StackNavigationProp<AppRoutes>>();
  const [hasArrived, setHasArrived] = useState(false);

  useEffect(() => {
    const arrive = () => setHasArrived(true);
    const timer = setTimeout(arrive, LONGEST_WAIT);
    const stopListening = navigation.addListener('transitionEnd', arrive);
    return () => {
      clearTimeout(timer);
      stopListening();
    };
  }, [navigation]);

  return <HasArrivedContext value={hasArrived}>{children}</HasArrivedContext>;
}

/** Whether to show web views. On Android, they must be removed before their screen closes. */
export function useWebViewShow(): { showWebView: boolean } {
  const navigation = useNavigation();
  const hasArrived = use(HasArrivedContext);
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (removal) => {
        setIsLeaving(true);
        // Another web view on this screen has already delayed the closing.
        if (removal.defaultPrevented) return;
        removal.preventDefault();
        navigation.dispatch(removal.data.action);
        // Something else may have prevented the screen from closing.
        if (navigation.isFocused()) setIsLeaving(false);
      }),
    [navigation],
  );

  return { showWebView: hasArrived && !isLeaving };
}
