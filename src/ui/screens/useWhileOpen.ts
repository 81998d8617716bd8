import { useNavigation } from '@react-navigation/native';

/**
 * For callbacks that answer late. They run only while the shopper is still on this screen, so that
 * none closes or opens the wrong one:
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
