/*
 * Shows a flag button that can be used until the store records the review as flagged. Pressing it
 * dispatches the report with the review's id, and a failure brings up a toast. The component keeps
 * no state of its own: label, colour and disabled state all follow from the store.
 */
import { StyleSheet, Text } from 'react-native';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { Tappable } from '@/ui/buttons/Tappable';
import { Icons } from '@/ui/icons/Icons';
import { Colors } from '@/ui/theme/colors';
import { hitSlop, Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { flagReview } from '../operations';
import { selectHasTakenAction } from '../votes/slice';

/** Reports a review to the editors. */
export function FlagReview({ id }: { id: number }) {
  const dispatch = useAppDispatch();
  // Looked up by review id and action, so another card for the same review shows the flag as well.
  const isFlagged = useParametricSelector(selectHasTakenAction, { id, action: 'flag' });
  const color = isFlagged ? Colors.GRAY_300 : Colors.GRAY_700;

  function flag() {
    // `void` discards the result of the dispatch, so the callback returns nothing.
    const onError = () => void dispatch(failureToast('Error flagging review'));
    dispatch(flagReview({ payload: id, onError }));
  }
  return (
    <Tappable
      accessibilityRole="button"
      disabled={isFlagged}
      hitSlop={hitSlop(10)}
      onPress={flag}
      style={styles.flag}
    >
      <Icons.Flag color={color} isFull={isFlagged} />
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, { color }]}>
        {isFlagged ? 'Flagged' : 'Flag'}
      </Text>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  flag: { flexDirection: 'row', alignItems: 'center', gap: Spacing.X2, marginLeft: 'auto' },
  text: BodyTextStyles.small,
});
