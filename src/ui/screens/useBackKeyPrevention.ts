import { useNavigation } from '@react-navigation/native';
import { usePreventClosing } from './usePreventClosing';

/**
 * While the screen is shown, the phone's back key calls `onBackKey` and doesn't go back. The screen's
 * own controls still do.
 */
export function useBackKeyPrevention(onBackKey?: () => void, isPrevented = true): void {
  const navigation = useNavigation();
  usePreventClosing(isPrevented, ({ data: { action } }) => {
    // If a screen calls `goBack`, it is the source of the action. The back key sets no source.
    const isBackKey = action.type === 'GO_BACK' && !action.source;
    if (isBackKey) onBackKey?.();
    else navigation.dispatch(action);
  });
}
