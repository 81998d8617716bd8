/*
 * Lays out the inputs of the sign-up form in three groups that share the form state of their
 * parent. entriesOf turns that state into props to spread onto each input, including the link from
 * one field to the next on the keyboard. The field names are keys of Registration, so what is
 * entered here is what gets submitted. The groups keep no state, which lets the parent remove the
 * birthday fields at will.
 */
import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import type { Registration } from '@/api/registration/api';
import { UIMessages } from '@/core/constants/messages';
import { addressHints } from '@/platform/addressHints';
import { Keyboard } from '@/platform/keyboard';
import { CityAndState } from '@/ui/inputs/CityAndState';
import { FORM_PAGE_KEYBOARD } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputBirthday } from '@/ui/inputs/InputBirthday';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { signUpRules } from './signUpRules';

/**
 * All three must come from the same useForm call, or errors and focus would belong to another form
 * than the values.
 */
interface SignUpFieldsProps {
  control: Control<Registration>;
  errors: FieldErrors<Registration>;
  setFocus: UseFormSetFocus<Registration>;
}

/**
 * Only changes the label. Whether a field may stay empty is up to its rules.
 */
const optional = { placeholderLabelDetails: UIMessages.OPTIONAL };

/**
 * `entry` is for inputs that are typed into: its ID connects them to the bar above the keyboard of
 * FormPage. `field` is for the state, which gets no such bar.
 */
function entriesOf({ control, errors, setFocus }: SignUpFieldsProps) {
  const field = { control, errors };
  return {
    field,
    entry: { ...field, inputAccessoryViewID: FORM_PAGE_KEYBOARD },
    /** Makes the keyboard's "next" key lead to the given field. */
    before: (next: keyof Registration) => ({
      // For example, before('lastName') on the first name moves the focus to the last name. The
      // links are set by hand, so a field that is added or moved needs its neighbour's link
      // changed as well.
      onSubmitEditing: () => setFocus(next),
      returnKeyType: 'next' as const,
    }),
  };
}

/** The required fields. */
export function ContactFields(form: SignUpFieldsProps) {
  // The password leads to address1 in HomeFields. It skips the birthday fields in between, since
  // they may not be on the page.
  const { entry, before } = entriesOf(form);
  return (
    <>
      <InputPair>
        <InputText {...entry} {...before('lastName')} {...firstNameField} name="firstName" />
        <InputText {...entry} {...before('email')} {...lastNameField} name="lastName" />
      </InputPair>
      <InputRow>
        <InputEmail {...entry} {...before('password')} textContentType="username" />
      </InputRow>
      <InputRow>
        <InputPassword
          {...entry}
          {...before('address1')}
          autoComplete="new-password"
          textContentType="newPassword"
          validateRequirements
        />
      </InputRow>
    </>
  );
}

/**
 * Shown to shoppers who want to receive emails, because they may get an offer on their birthday.
 */
export function BirthdayFields({ control, errors }: Omit<SignUpFieldsProps, 'setFocus'>) {
  // There is no setFocus here, because these fields take no part in the chain of "next" keys.
  const field = { control, errors, ...optional };
  return (
    <FormSection>
      <InputBirthday {...field} dayName="birthDay" monthName="birthMonth" />
    </FormSection>
  );
}

export function HomeFields(form: SignUpFieldsProps) {
  // The chain runs from address1 through address2 and city to the state, which has no "next" key
  // of its own. It starts again at the postal code and ends at the phone number, where the key
  // closes the keyboard.
  const { field, entry, before } = entriesOf(form);
  return (
    <FormSection title="Address">
      <InputText
        {...entry}
        {...before('address2')}
        {...optional}
        autoComplete={addressHints.street}
        name="address1"
        placeholderLabel="Address"
        rules={signUpRules.address1}
      />
      <InputText
        {...entry}
        {...before('city')}
        {...optional}
        autoComplete={addressHints.unit}
        name="address2"
        placeholderLabel="Apartment, Suite, Unit, Etc."
        rules={signUpRules.address2}
      />
      <CityAndState
        city={{ ...entry, ...before('state'), ...optional, name: 'city' }}
        state={{ ...field, ...optional, name: 'state' }}
      />
      <InputRow>
        <InputPostalCode
          {...entry}
          {...before('phoneNumber')}
          {...optional}
          rules={signUpRules.postalCode}
        />
      </InputRow>
      <InputPhoneNumber
        {...entry}
        {...optional}
        onSubmitEditing={Keyboard.dismiss}
        returnKeyType="done"
        rules={signUpRules.phoneNumber}
      />
    </FormSection>
  );
}
