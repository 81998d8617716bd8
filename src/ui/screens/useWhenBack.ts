import { useNavigation } from '@react-navigation/native';

/**
 * Like `useWhileOpen`, but for callbacks that the screen needs to continue. If the shopper is on
 * another page, the callback runs when they return.
 */
export function useWhenBack() {
  const navigation = useNavigation();
  return (callback: () => void) => (): void => {
    if (navigation.isFocused()) {
      callback();
      return;
    }
    const stop = navigation.addListener('focus', () => {
      stop();
      callback();
    });
  };
}
