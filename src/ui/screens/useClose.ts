import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Closes this screen if it is on top of its stack, even while the shopper is on another tab. Does
 * nothing if the screen is already closed.
 */
export function useClose(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  // A stack that was closed as a whole still has this screen on top.
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => {
    const isOnTop = navigation.getState()?.routes.at(-1)?.key === key;
    if (isOnTop && isMounted.current) navigation.goBack();
  };
}
