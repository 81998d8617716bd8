/*
 * Shows a bottom sheet with two ways out: one throws the draft away and leaves the screen, the
 * other just closes the sheet. The draft is in the store and not in the form, so leaving the
 * screen alone would keep it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text } from 'react-native';
import { useAppDispatch } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { SheetBody } from '@/ui/sheets/SheetBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { exitProductReviewEvent } from '../events';
import { clearReviewState } from '../slice';

/** Asks for confirmation before discarding the review. */
export function CancelReviewSheet({ onClose }: { onClose: () => void }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();

  // Reports the exit and closes the sheet while the draft is still in the store, then clears it
  // and leaves. The clearing action covers the media, title, text and rating, along with the flag
  // for a review being sent.
  function cancel(close: () => void) {
    exitProductReviewEvent();
    close();
    dispatch(clearReviewState());
    navigation.goBack();
  }
  return (
    <BottomSheet
      hasCloseIcon
      onClose={onClose}
      renderComponent={(close) => (
        <SheetBody style={styles.body}>
          <Text maxFontSizeMultiplier={1.5} style={styles.text}>
            Are you sure you want to cancel your review? Any entered data will be lost.
          </Text>
          <GlobalButton onPress={() => cancel(close)} title="Cancel Submission" />
          <GlobalButton onPress={close} title="Stay On Form" variant="tertiary" />
        </SheetBody>
      )}
      title="Cancel Review"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacing.X4, paddingHorizontal: Spacing.GUTTER_TEXT },
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
});
