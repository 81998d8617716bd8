/*
 * Asks a guest for a name, an email address and an optional nickname. The return key leads from
 * field to field in that order and submits on the last one. The form object belongs to the parent
 * screen, so typed values outlive this component.
 */
import { useFormState } from 'react-hook-form';
import { UIMessages } from '@/core/constants/messages';
import { FORM_PAGE_KEYBOARD } from '@/ui/inputs/FormPage';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { type ReviewerFormProps, ReviewerPage } from './ReviewerPage';

/** The form for a guest's name and email address. */
export function GuestReviewerInfoForm({ form, onSubmit }: ReviewerFormProps) {
  const { control, handleSubmit, setFocus } = form;
  // Subscribes this component to the errors, since the form was created further up.
  const { errors } = useFormState({ control });
  useFirstFocus(() => setFocus('firstName'));
  // Calls `onSubmit` only if the fields are valid.
  const submit = handleSubmit(onSubmit);
  // Spread first in each field, so that later props win: the nickname's `done` replaces `next`.
  // `as const` keeps `next` a literal type.
  const entry = {
    control,
    errors,
    inputAccessoryViewID: FORM_PAGE_KEYBOARD,
    returnKeyType: 'next',
  } as const;
  return (
    <ReviewerPage
      hint="Without a nickname, your review will display your first name and last initial."
      onSubmit={submit}
    >
      <InputText
        {...entry}
        {...firstNameField}
        name="firstName"
        onSubmitEditing={() => setFocus('lastName')}
      />
      <InputText
        {...entry}
        {...lastNameField}
        name="lastName"
        onSubmitEditing={() => setFocus('emailAddress')}
      />
      <InputRow>
        <InputEmail
          {...entry}
          name="emailAddress"
          onSubmitEditing={() => setFocus('nickName')}
          placeholderLabel="Email Address"
        />
      </InputRow>
      <InputText
        {...entry}
        name="nickName"
        onSubmitEditing={submit}
        placeholderLabel="Nickname"
        placeholderLabelDetails={UIMessages.OPTIONAL}
        returnKeyType="done"
      />
    </ReviewerPage>
  );
}
