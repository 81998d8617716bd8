import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Allows one navigation until the shopper is back on this screen, so that a second tap doesn't open a
 * second page:
 *
 *   if (navigateLock()) navigation.push(…);
 */
export function useNavigateLock(): () => boolean {
  const navigation = useNavigation();
  const isLocked = useRef(false);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        isLocked.current = false;
      }),
    [navigation],
  );

  return () => {
    if (isLocked.current) return false;
    isLocked.current = true;
    return true;
  };
}
