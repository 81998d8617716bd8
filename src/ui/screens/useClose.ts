import { useNavigation, useRoute } from '@react-navigation/native';

/** Closes this screen if it is on top of its stack, even while the shopper is on another tab. */
export function useClose(): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const isOnTop = navigation.getState()?.routes.at(-1)?.key === key;
    if (isOnTop) navigation.goBack();
  };
}
