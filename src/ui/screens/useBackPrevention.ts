import { useNavigation, usePreventRemove } from '@react-navigation/native';

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * While the screen is shown, no back key or gesture removes it; the callback runs instead. Who goes
 * somewhere else still gets there.
 */
export function useBackPrevention(callback?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    if (WAYS_BACK.includes(action.type)) callback?.();
    else navigation.dispatch(action);
  });
}
