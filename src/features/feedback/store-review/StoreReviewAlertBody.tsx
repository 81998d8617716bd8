/*
 * Asks for an opinion with a close button and two thumbs, and handles the three possible answers.
 * Each one is logged, stored in the account with the current time, and closes the prompt. A
 * thumbs-up then goes on to the store rating, and a thumbs-down to the optional callback.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { setAppReviewPromptDate } from '@/api/account/operations';
import { nowAsSent } from '@/core/dates/format';
import { useAppDispatch } from '@/core/store/hooks';
import { Pressable } from '@/platform/Pressable';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icons } from '@/ui/icons/Icons';
import { AlertModalBody } from '@/ui/sheets/AlertModalBody';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { closeReviewEvent, thumbsDownReviewEvent, thumbsUpReviewEvent } from '../events';
import { storeRatingReviewPrompt } from './storeRatingReviewPrompt';

const THUMB_SIZE = 34;

interface StoreReviewAlertBodyProps {
  onClose: () => void;
  onThumbsDown?: () => void;
}

export function StoreReviewAlertBody({ onClose, onThumbsDown }: StoreReviewAlertBodyProps) {
  const dispatch = useAppDispatch();

  /** Stores the answer and its date in the account, so that the customer isn't asked too often. */
  function answer(action: 'noAction' | 'thumbsDown' | 'thumbsUp') {
    // `selectShouldShowReviewPrompt` splits this text at the bar and compares the first part with
    // the names of the thumbs, so the format and the names must stay the same in both places. The
    // prompt closes without waiting for the request.
    dispatch(setAppReviewPromptDate(`${action}|${nowAsSent()}`));
    onClose();
  }
  // Closing without a thumb is stored too, but it is the one answer after which the prompt may
  // return.
  function decline() {
    closeReviewEvent();
    answer('noAction');
  }
  function criticize() {
    thumbsDownReviewEvent();
    answer('thumbsDown');
    // Runs after `onClose`, so the prompt has already been told to close when the callback opens
    // something else.
    onThumbsDown?.();
  }
  function praise() {
    thumbsUpReviewEvent();
    answer('thumbsUp');
    storeRatingReviewPrompt();
  }

  return (
    <>
      <IconButton label="close" onPress={decline} style={styles.close}>
        <Icons.Close />
      </IconButton>
      <AlertModalBody
        subtitle={'We want to hear from\nyou about the app.'}
        title="How's the app?"
      />
      <View style={styles.thumbs}>
        <Thumb label="thumbs down" onPress={criticize}>
          <Icons.ThumbsDown color={Colors.WHITE} size={THUMB_SIZE} />
        </Thumb>
        <Thumb label="thumbs up" onPress={praise}>
          <Icons.ThumbsUp color={Colors.WHITE} size={THUMB_SIZE} />
        </Thumb>
      </View>
    </>
  );
}

interface ThumbProps {
  label: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The label is needed because the icon alone gives a screen reader no text.
 */
function Thumb({ label, onPress, children }: ThumbProps) {
  return (
    <Pressable
      accessibilityLabel={label}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.thumb, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  );
}

/**
 * A radius of 30 is half of the 60-point side, which makes each thumb a circle; the 34-point icon
 * leaves 13 points on each side.
 */
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  thumbs: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Spacing.X6 },
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: Colors.BRAND_PRIMARY,
  },
  pressed: { opacity: 0.8 },
});
