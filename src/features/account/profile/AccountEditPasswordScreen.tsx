/*
 * Changes the password through three fields: the current one, the new one and its repetition. The
 * return key leads from field to field and submits from the last. Submitting compares the two new
 * entries on the phone, then sends the change. Success closes the page, while a failure leaves it
 * open with a message.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { accountNewPassword } from '@/api/account/newPassword';
import { selectAccountIsPending } from '@/api/account/selectors';
import { doubtIn } from '@/core/errors/reason';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { useClose } from '@/ui/screens/useClose';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';

/**
 * Used when the failure gives no message of its own through `doubtIn`.
 */
const REFUSED = 'Error occurred with updating password. Please confirm current password is correct';

const EMPTY = { currentPassword: '', newPassword: '', confirmNewPassword: '' };

export function AccountEditPasswordScreen() {
  const dispatch = useAppDispatch();
  const close = useClose();
  const isPending = useAppSelector(selectAccountIsPending);
  const [message, setMessage] = useState('');
  const { control, formState, handleSubmit, setFocus } = useForm({ defaultValues: EMPTY });
  useFirstFocus(() => setFocus('currentPassword'));
  // Spread first into each password input, so a prop written after it on the input would win over
  // the shared one.
  const entry = {
    control,
    errors: formState.errors,
    inputAccessoryViewID: FORM_PAGE_KEYBOARD,
    showHint: false,
  };

  // Runs only when the rules of the fields are met. Taking `confirmNewPassword` out leaves just
  // the current and the new password to be sent.
  const submit = handleSubmit(async ({ confirmNewPassword, ...passwords }) => {
    // Removes the message of the previous attempt, which would otherwise still be shown while the
    // new one runs.
    setMessage('');
    // The repetition is compared here, so a mismatch costs no request and puts the cursor into the
    // field to correct.
    if (passwords.newPassword !== confirmNewPassword) {
      setMessage('Confirmed password does not match new password');
      setFocus('confirmNewPassword');
      return;
    }
    Keyboard.dismiss();
    const change = await dispatch(accountNewPassword(passwords));
    // A dispatched async thunk resolves even when it fails, so the failure has to be recognised
    // from the action. A `catch` wouldn't see it.
    if (accountNewPassword.rejected.match(change)) {
      // A text from `doubtIn` is shown as it is, and the focus stays put. An empty one leads to
      // the general message, and the cursor goes to the current password, which that message asks
      // to confirm.
      const doubt = doubtIn(change.payload);
      setMessage(doubt || REFUSED);
      if (!doubt) setFocus('currentPassword');
    } else {
      close();
    }
  });
  return (
    <FormPage
      backIcon="back"
      errorMessage={message}
      hidesWhileTyping
      isPending={isPending}
      onSubmit={submit}
      submitTitle="Update"
      title="Change Password"
    >
      <FormSection title="Password">
        <InputPassword
          {...entry}
          name="currentPassword"
          onSubmitEditing={() => setFocus('newPassword')}
          placeholderLabel="Current Password"
          returnKeyType="next"
        />
        <InputPassword
          {...entry}
          autoComplete="new-password"
          name="newPassword"
          onSubmitEditing={() => setFocus('confirmNewPassword')}
          placeholderLabel="New Password"
          returnKeyType="next"
          validateRequirements
        />
        <InputPassword
          {...entry}
          autoComplete="new-password"
          name="confirmNewPassword"
          onSubmitEditing={submit}
          placeholderLabel="Confirm New Password"
          returnKeyType="done"
          rules={{ required: 'Please confirm new password' }}
        />
      </FormSection>
    </FormPage>
  );
}
