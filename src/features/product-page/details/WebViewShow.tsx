import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';

const LONGEST_WAIT = 2500;

const HasArrivedContext = createContext(true);

/** Placed around a screen with web views, which are heavy, it lets them come when the screen stands still. */
export function WebViewShowProvider({ children }: { children: ReactNode }) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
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

/** Whether web views may be drawn. They must be gone before Android takes their screen away. */
export function useWebViewShow(): { showWebView: boolean } {
  const navigation = useNavigation();
  const hasArrived = use(HasArrivedContext);
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (removal) => {
        setIsLeaving(true);
        // Another web view of the screen has held it back already.
        if (removal.defaultPrevented) return;
        removal.preventDefault();
        navigation.dispatch(removal.data.action);
        // Something else may have kept the shopper here.
        if (navigation.isFocused()) setIsLeaving(false);
      }),
    [navigation],
  );

  return { showWebView: hasArrived && !isLeaving };
}
