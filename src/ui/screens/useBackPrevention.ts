import { useNavigation, usePreventRemove } from '@react-navigation/native';

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * While the screen is shown, the back key and gestures call `callback` and don't close the screen.
 * Any other navigation still works.
 */
export function useBackPrevention(callback?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    if (WAYS_BACK.includes(action.type)) callback?.();
    else navigation.dispatch(action);
  });
}
