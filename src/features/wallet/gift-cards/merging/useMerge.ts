import { useNavigation } from '@react-navigation/native';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { useNavigateLock } from '@/ui/screens/useNavigateLock';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { mergeGiftCards } from '../operations';

/**
 * Returns a function that merges cards, reports the result and closes the page. Repeated calls are
 * ignored.
 */
export function useMerge(): (cardNumbers: string[]) => Promise<void> {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const lock = useNavigateLock();
  const close = whileOpen(() => navigation.goBack());
  return async (cardNumbers) => {
    if (!lock()) return;
    const merge = await dispatch(mergeGiftCards(cardNumbers));
    dispatch(
      mergeGiftCards.fulfilled.match(merge)
        ? successToast('Balance Updated')
        : failureToast('There was an error merging gift cards'),
    );
    close();
  };
}
