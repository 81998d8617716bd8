import { useNavigation } from '@react-navigation/native';

/**
 * Wraps callbacks that may run late. They run only if the shopper is still on this screen, so that
 * they can't close or open the wrong one:
 *
 *   const whileOpen = useWhileOpen();
 *   dispatch(renameList({ payload, onSuccess: whileOpen(() => navigation.goBack()) }));
 */
export function useWhileOpen() {
  const navigation = useNavigation();
  return <Args extends unknown[]>(callback: (...args: Args) => void) =>
    (...args: Args): void => {
      if (navigation.isFocused()) callback(...args);
    };
}
