import { useNavigation, usePreventRemove } from '@react-navigation/native';

/**
 * While the screen is shown, the phone's back key does nothing, or what it is given. The screen's own
 * controls still lead back.
 */
export function useBackKeyPrevention(onBackKey?: () => void, isPrevented = true): void {
  const navigation = useNavigation();
  usePreventRemove(isPrevented, ({ data: { action } }) => {
    // A screen that asks to go back is the action's source; the key has none.
    const isBackKey = action.type === 'GO_BACK' && !action.source;
    if (isBackKey) onBackKey?.();
    else navigation.dispatch(action);
  });
}
