import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import { useWindowDimensions } from 'react-native';
import type { Registration } from '@/api/registration/api';
import { UIMessages } from '@/core/constants/messages';
import { CITY } from '@/platform/cityField';
import { Keyboard } from '@/platform/keyboard';
import { FORM_PAGE_KEYBOARD } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputBirthday } from '@/ui/inputs/InputBirthday';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputPassword } from '@/ui/inputs/InputPassword';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { signUpRules } from './signUpRules';

interface SignUpFieldsProps {
  control: Control<Registration>;
  errors: FieldErrors<Registration>;
  setFocus: UseFormSetFocus<Registration>;
}

const optional = { placeholderLabelDetails: UIMessages.OPTIONAL };

function entriesOf({ control, errors, setFocus }: SignUpFieldsProps) {
  const field = { control, errors };
  return {
    field,
    entry: { ...field, inputAccessoryViewID: FORM_PAGE_KEYBOARD },
    /** Makes the keyboard's "next" key lead to the given field. */
    before: (next: keyof Registration) => ({
      onSubmitEditing: () => setFocus(next),
      returnKeyType: 'next' as const,
    }),
  };
}

/** The required fields. */
export function ContactFields(form: SignUpFieldsProps) {
  const { entry, before } = entriesOf(form);
  return (
    <>
      <InputPair>
        <InputText
          {...entry}
          {...before('lastName')}
          autoComplete="given-name"
          name="firstName"
          placeholderLabel="First Name"
          rules={signUpRules.firstName}
        />
        <InputText
          {...entry}
          {...before('email')}
          autoComplete="family-name"
          name="lastName"
          placeholderLabel="Last Name"
          rules={signUpRules.lastName}
        />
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
  const field = { control, errors, ...optional };
  return (
    <FormSection>
      <InputBirthday {...field} dayName="birthDay" monthName="birthMonth" />
    </FormSection>
  );
}

/**
 * In points at normal text size. In narrower windows, the label "State" doesn't fit into half a
 * line.
 */
const ROOM_FOR_TWO = 340;

export function HomeFields(form: SignUpFieldsProps) {
  const { field, entry, before } = entriesOf(form);
  const { width, fontScale } = useWindowDimensions();
  return (
    <FormSection title="Address">
      <InputText
        {...entry}
        {...before('address2')}
        {...optional}
        autoComplete="address-line1"
        name="address1"
        placeholderLabel="Address"
        rules={signUpRules.address1}
      />
      <InputText
        {...entry}
        {...before('city')}
        {...optional}
        autoComplete="address-line2"
        name="address2"
        placeholderLabel="Apartment, Suite, Unit, Etc."
        rules={signUpRules.address2}
      />
      <InputPair isStacked={width / fontScale < ROOM_FOR_TWO}>
        <InputText
          {...entry}
          {...before('state')}
          {...optional}
          autoComplete={CITY}
          name="city"
          placeholderLabel="City"
        />
        <InputRow>
          <InputSelect
            {...field}
            {...optional}
            label="State"
            name="state"
            options={SelectOptions.states}
            placeholderLabel="State"
          />
        </InputRow>
      </InputPair>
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
        autoComplete="tel"
        onSubmitEditing={Keyboard.dismiss}
        returnKeyType="done"
        rules={signUpRules.phoneNumber}
      />
    </FormSection>
  );
}
