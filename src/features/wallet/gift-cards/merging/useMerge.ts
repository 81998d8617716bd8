/*
 * Dispatches the merge and waits for its outcome, shows a failure or a success toast, and then
 * asks to go back either way.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { doubtIn } from '@/core/errors/reason';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch } from '@/core/store/hooks';
import { untilSettled } from '@/core/store/operation';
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
  // A ref changes at once, without a render, so a second tap right after the first already finds
  // true here and returns.
  const isMerging = useRef(false);
  const close = whileOpen(() => navigation.goBack());
  return async (cardNumbers) => {
    if (isMerging.current) return;
    isMerging.current = true;
    const merging = dispatch(mergeGiftCards(cardNumbers));
    await untilSettled(merging);
    isMerging.current = false;
    const merge = await merging;
    if (mergeGiftCards.rejected.match(merge)) {
      // A text from doubtIn takes precedence; the general message is used when it gives none.
      const doubt = doubtIn(merge.payload);
      dispatch(failureToast(doubt || 'There was an error merging gift cards'));
    } else {
      dispatch(successToast('Balance Updated'));
    }
    close();
  };
}
