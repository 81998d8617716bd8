import { useNavigation } from '@react-navigation/native';

/**
 * As `useWhileOpen`, for what has to happen before the screen can go on: a shopper who is on another
 * page meanwhile, as a link may open one, finds it done when they are back.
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
