import { useNavigation } from '@react-navigation/native';
import { usePreventClosing } from './usePreventClosing';

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * While the screen is shown, the back key and gestures call `callback` and don't close the screen.
 * Any other navigation still works.
 */
export function useBackPrevention(callback?: () => void): void {
  const navigation = useNavigation();
  usePreventClosing(true, ({ data: { action } }) => {
    if (WAYS_BACK.includes(action.type)) callback?.();
    else navigation.dispatch(action);
  });
}
