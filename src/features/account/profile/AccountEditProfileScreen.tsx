/*
 * Edits the name and birthday in a form filled from the account in the store. Saving closes the
 * page first and sends the change afterwards, so the customer doesn't wait for the server. Since
 * the form is gone by the time a failure is known, it is reported with a toast.
 */
import { useNavigation } from '@react-navigation/native';
import { useForm } from 'react-hook-form';
import type { ProfileForm } from '@/api/account/api';
import { accountEditProfile } from '@/api/account/operations';
import { selectAccountInfo } from '@/api/account/selectors';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputBirthday } from '@/ui/inputs/InputBirthday';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

/**
 * Edits the profile. After saving, it returns to the profile page, which shows the data from the
 * server.
 */
export function AccountEditProfileScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const account = useAppSelector(selectAccountInfo);
  // The default values are taken when the form is created, so a later change of the account
  // doesn't overwrite what is being typed. The birthday uses `||` and not `??`, so that 0 gives an
  // empty field as well: month 0 becomes '', month 7 stays 7.
  const { control, formState, handleSubmit, setFocus } = useForm<ProfileForm>({
    defaultValues: {
      firstName: account?.firstName ?? '',
      lastName: account?.lastName ?? '',
      birthdayMonth: account?.birthdayMonth || '',
      birthdayDay: account?.birthdayDay || '',
    },
  });
  useFirstFocus(() => setFocus('firstName'));
  // The birthday input gets only these two props. The text inputs add the keyboard settings in
  // `entry`.
  const field = { control, errors: formState.errors };
  const entry = {
    ...field,
    inputAccessoryViewID: FORM_PAGE_KEYBOARD,
    returnKeyType: 'next',
  } as const;

  // `handleSubmit` checks the fields first, so invalid entries neither close the page nor send
  // anything.
  const save = handleSubmit(
    whileOpen(async (values: ProfileForm) => {
      Keyboard.dismiss();
      // Comes before the request. The function runs on after the page has closed, because
      // `dispatch` belongs to the store and not to this component.
      navigation.goBack();
      const change = await dispatch(accountEditProfile(values));
      // The thunk's promise doesn't reject, so without this check a failed save would pass
      // unnoticed.
      if (accountEditProfile.rejected.match(change)) {
        dispatch(failureToast());
      }
    }),
  );
  return (
    <FormPage hidesWhileTyping onSubmit={save} submitTitle="Done" title="Edit Profile">
      <FormSection title="About Me">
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
          onSubmitEditing={() => setFocus('birthdayMonth')}
        />
        <InputBirthday {...field} dayName="birthdayDay" monthName="birthdayMonth" />
      </FormSection>
    </FormPage>
  );
}
