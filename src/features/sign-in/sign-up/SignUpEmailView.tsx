/*
 * Holds the state of the sign-up form and sends it as a registration. The field groups get the
 * same control, errors and setFocus, so they all work on one form. Pressing the submit button
 * validates first, then submit dispatches enrollUser, whose outcome comes back through
 * onAuthSuccess or explain. The pending state is read from the store rather than kept here.
 */
import { useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import type { ScrollView } from 'react-native';
import { reportAs } from '@/api/auth/reportAs';
import type { Registration } from '@/api/registration/api';
import { enrollUser } from '@/api/registration/operations';
import { selectShowRegistrationLoadingIndicator } from '@/api/registration/selectors';
import { ExternalLinks } from '@/core/config/externalLinks';
import { failureToast } from '@/core/messages/toasts';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Keyboard } from '@/platform/keyboard';
import { FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputCheckbox } from '@/ui/inputs/InputCheckbox';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { useLocalAuthentication } from '../biometric/useLocalAuthentication';
import { BioAuthSwitch } from '../form/BioAuthSwitch';
import { DynamicPrivacyPolicy } from '../notices/DynamicPrivacyPolicy';
import { BirthdayFields, ContactFields, HomeFields } from './SignUpFields';

/**
 * Compared with a lower-cased message, so this text must stay in lower case too.
 */
const IS_TAKEN = 'login is already in use';

/**
 * Creates an account with an email address. The shopper can sign in after they have opened the link
 * in the email.
 */
export function SignUpEmailView({ onAuthSuccess }: { onAuthSuccess: () => void }) {
  const dispatch = useAppDispatch();
  const isPending = useAppSelector(selectShowRegistrationLoadingIndicator);
  const page = useRef<ScrollView>(null);
  // The choice isn't saved, because the account can't sign in until its email address is verified.
  const [wantsBioAuth, setWantsBioAuth] = useState(false);
  const { control, formState, handleSubmit, setError, setFocus } = useForm<Registration>({
    defaultValues: { email: '', optin: false },
  });
  // Watching the checkbox renders the page again when it changes, which shows or hides the
  // birthday fields. Their values stay in the form when they are hidden, because react-hook-form
  // keeps the values of unmounted fields by default.
  const wantsMail = useWatch({ control, name: 'optin' });
  const form = { control, errors: formState.errors, setFocus };
  useFirstFocus(() => setFocus('firstName'));
  useLocalAuthentication(onAuthSuccess);

  // Every failure gets a toast. A message such as "Login is already in use" also marks the email
  // field, because it is the one failure that can be tied to an input.
  function explain(message = 'Error') {
    dispatch(failureToast(message));
    if (!message.toLowerCase().includes(IS_TAKEN)) return;
    page.current?.scrollTo({ y: 0 });
    setError('email', { message: 'Username already taken' }, { shouldFocus: true });
  }
  // Runs only if all fields pass their rules. Otherwise react-hook-form fills formState.errors and
  // focuses the first invalid field, and nothing is sent.
  const submit = (values: Registration) => {
    const { email, firstName, lastName } = values;
    reportAs({ email, firstName, lastName });
    Keyboard.dismiss();
    dispatch(enrollUser({ payload: values, onSuccess: onAuthSuccess, onError: explain }));
  };

  return (
    <FormPage
      backIcon="close"
      isPending={isPending}
      keyboardTitle="Sign up"
      onSubmit={() => handleSubmit(submit)()}
      ref={page}
      submitTitle="Sign Up"
      title="Sign Up"
    >
      <FormSection title="Contact Info">
        <ContactFields {...form} />
        <BioAuthSwitch onToggle={setWantsBioAuth} value={wantsBioAuth} />
      </FormSection>
      <FormSection>
        <InputCheckbox
          {...form}
          label="Yes, I would like to receive emails about promotions, new products & events."
          name="optin"
        />
      </FormSection>
      <DynamicPrivacyPolicy
        linkingURL={ExternalLinks.quorvelPrivacyPolicy}
        text="By submitting this form, you agree to our"
      />
      {wantsMail && <BirthdayFields {...form} />}
      <HomeFields {...form} />
    </FormPage>
  );
}
