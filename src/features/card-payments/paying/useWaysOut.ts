import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsSendingPayment } from '../selectors';

/**
 * Nobody leaves without hearing what has come of their money. Otherwise the phone's back key does
 * what the header does.
 */
export function useWaysOut(onBackKey: () => void): void {
  const navigation = useNavigation();
  const isSending = useAppSelector(selectIsSendingPayment);
  usePreventRemove(true, ({ data: { action } }) => {
    // What the screens do themselves has them as its source.
    if (action.source) navigation.dispatch(action);
    else if (isSending) return;
    else if (action.type === 'GO_BACK') onBackKey();
    else navigation.dispatch(action);
  });
}
