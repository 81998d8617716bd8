/*
 * Leads the customer through unlinking in a fixed order. The button opens `UnlinkWarning`, its
 * `onUnlink` opens a confirmation, and only agreeing there dispatches the operation. Success shows
 * a toast and opens the feedback sheet, while an error shows a toast only.
 */
import { useState } from 'react';
import { selectAccountInfo, selectHasLinkedAccount } from '@/api/account/selectors';
import { failureToast, successToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { confirmChange } from '@/ui/sheets/confirm';
import { useSheet } from '@/ui/sheets/useSheet';
import { selectIsPendingUnlink } from '../selectors';
import { unlinkCustomerWithCardAccount } from './operations';
import { UnlinkFeedbackForm } from './UnlinkFeedbackForm';
import { UnlinkWarning } from './UnlinkWarning';

/** Unlinks the card after two confirmations, and then asks for the reason. */
export function VisaUnlinkButton() {
  const dispatch = useAppDispatch();
  const isLinked = useAppSelector(selectHasLinkedAccount);
  const isPending = useAppSelector(selectIsPendingUnlink);
  const email = useAppSelector((state) => selectAccountInfo(state)?.email ?? '');
  const [isWarned, setIsWarned] = useState(false);
  // After a success `isLinked` is false and the button disappears. The sheet is therefore rendered
  // outside that condition, and this component has to stay mounted for the sheet to show.
  const feedback = useSheet();

  const unlink = () =>
    dispatch(
      unlinkCustomerWithCardAccount({
        payload: null,
        onSuccess() {
          dispatch(successToast(`Visa unlinked from ${email}`));
          feedback.openSheet();
        },
        onError: () => dispatch(failureToast('Error unlinking visa')),
      }),
    );
  function ask() {
    // Takes the full-screen warning away first, so that it isn't still open when the confirmation
    // appears. If the customer declines, they are back at the button.
    setIsWarned(false);
    confirmChange(
      'Are you sure you want to unlink your card from the app?',
      'Unlinking your QUORVEL® VISA® will also turn off Digital Rewards.',
      unlink,
    );
  }
  return (
    <>
      {isLinked && (
        <GlobalButton
          disabled={isPending}
          onPress={() => setIsWarned(true)}
          renderIcon={buttonSpinner(isPending)}
          title="unlink visa"
          variant="tertiary"
        />
      )}
      {isWarned && <UnlinkWarning onKeep={() => setIsWarned(false)} onUnlink={ask} />}
      {feedback.showSheet && <UnlinkFeedbackForm onClose={feedback.closeSheet} />}
    </>
  );
}
