import { useNavigation } from '@react-navigation/native';
import { usePreventClosing } from '@/ui/screens/usePreventClosing';

/**
 * Keeps the shopper on the page while a payment is being sent, until its result is known.
 * Otherwise, the phone's back key does the same as the header's back button.
 */
export function useWaysOut(isSending: boolean, onBackKey: () => void): void {
  const navigation = useNavigation();
  usePreventClosing(true, ({ data: { action } }) => {
    // Actions from the app's own screens have a source.
    if (action.source) navigation.dispatch(action);
    else if (isSending) return;
    else if (action.type === 'GO_BACK') onBackKey();
    else navigation.dispatch(action);
  });
}
