import { useNavigation, usePreventRemove } from '@react-navigation/native';

/**
 * While money is on its way, nobody leaves without hearing what has come of it. Otherwise the
 * phone's back key does what the header does.
 */
export function useWaysOut(isSending: boolean, onBackKey: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(true, ({ data: { action } }) => {
    // What the screens do themselves has them as its source.
    if (action.source) navigation.dispatch(action);
    else if (isSending) return;
    else if (action.type === 'GO_BACK') onBackKey();
    else navigation.dispatch(action);
  });
}
