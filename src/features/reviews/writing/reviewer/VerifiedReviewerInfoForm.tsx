/*
 * Asks a signed-in customer for an optional nickname and fills in the rest of the reviewer's
 * details from the account in the store. `submit` is used by both the page's button and the
 * keyboard's done key, so both go through the same validation. The parent owns the form object and
 * receives the complete details.
 */
import { useFormState } from 'react-hook-form';
import { StyleSheet, Text } from 'react-native';
import { selectAccountInfo, selectUserName } from '@/api/account/selectors';
import { UIMessages } from '@/core/constants/messages';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AccountLoaded } from '@/features/account/AccountLoaded';
import { FORM_PAGE_KEYBOARD } from '@/ui/inputs/FormPage';
import { InputText } from '@/ui/inputs/InputText';
import { Colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';
import { BodyTextStyles } from '@/ui/theme/type';
import { type ReviewerFormProps, ReviewerPage } from './ReviewerPage';

/** The form for customers. They can only change the displayed name. */
export function VerifiedReviewerInfoForm({ form, onSubmit }: ReviewerFormProps) {
  const dispatch = useAppDispatch();
  const account = useAppSelector(selectAccountInfo);
  const name = useAppSelector(selectUserName);
  const { control, handleSubmit } = form;
  // Subscribes this component to the errors, because the form itself was created further up.
  const { errors } = useFormState({ control });

  const submit = handleSubmit(({ nickName }) => {
    // Without an account there is no name or email to send, so the shopper gets a message and
    // `onSubmit` isn't called.
    if (!account) return void dispatch(failureToast('Error retrieving account information'));
    const { firstName, lastName, email } = account;
    // The nickname "Trailfox" on Casey's account gives `nickName: 'Trailfox'` and `firstName:
    // 'Casey'`. The account's `email` is renamed to `emailAddress`, the key that the review's
    // details use.
    onSubmit({ nickName, firstName, lastName, emailAddress: email });
  });
  return (
    <ReviewerPage
      hint="Use a nickname instead of your first name and last initial."
      onSubmit={submit}
    >
      <AccountLoaded>
        <Text maxFontSizeMultiplier={1.5} style={styles.text}>
          This is how your name will appear alongside your review:
        </Text>
        <Text maxFontSizeMultiplier={1.5} numberOfLines={1} style={[styles.text, styles.name]}>
          {name}
        </Text>
      </AccountLoaded>
      <InputText
        control={control}
        errors={errors}
        inputAccessoryViewID={FORM_PAGE_KEYBOARD}
        name="nickName"
        onSubmitEditing={submit}
        placeholderLabel="Nickname"
        placeholderLabelDetails={UIMessages.OPTIONAL}
        returnKeyType="done"
      />
    </ReviewerPage>
  );
}

const styles = StyleSheet.create({
  text: { ...BodyTextStyles.medium, color: Colors.TEXT, textAlign: 'center' },
  name: {
    marginVertical: Spacing.X4,
    padding: Spacing.X3,
    borderWidth: 1,
    borderColor: Colors.GRAY_300,
  },
});
