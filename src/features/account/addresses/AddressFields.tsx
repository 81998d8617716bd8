import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { addressHints } from '@/platform/addressHints';
import { Keyboard } from '@/platform/keyboard';
import { addressRules } from '@/ui/inputs/addressRules';
import { CityAndState } from '@/ui/inputs/CityAndState';
import { FORM_PAGE_KEYBOARD } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';

export interface AddressFormValues extends Omit<AddressDetails, 'addressId'> {
  /** Only at checkout. */
  email?: string;
}

interface AddressFieldsProps {
  control: Control<AddressFormValues>;
  errors: FieldErrors<AddressFormValues>;
  setFocus: UseFormSetFocus<AddressFormValues>;
  hasEmail: boolean;
  /** The email address is already known, so the keyboard's "next" key skips its field. */
  skipsEmail: boolean;
}

/** The fields for the recipient and the postal address. */
export function AddressFields({
  control,
  errors,
  setFocus,
  hasEmail,
  skipsEmail,
}: AddressFieldsProps) {
  const field = { control, errors };
  const entry = { ...field, inputAccessoryViewID: FORM_PAGE_KEYBOARD };
  /** Makes the keyboard's "next" key lead to the given field. */
  const before = (next: keyof AddressFormValues) => ({
    onSubmitEditing: () => setFocus(next),
    returnKeyType: 'next' as const,
  });
  return (
    <>
      <FormSection title="Contact Info">
        <InputPair>
          <InputText {...entry} {...before('lastName')} {...firstNameField} name="firstName" />
          <InputText {...entry} {...before('phoneNumber')} {...lastNameField} name="lastName" />
        </InputPair>
        <InputRow>
          <InputPhoneNumber
            {...entry}
            {...before(hasEmail && !skipsEmail ? 'email' : 'address1')}
            rules={addressRules.phoneNumber}
          />
        </InputRow>
        {hasEmail && <InputEmail {...entry} {...before('address1')} />}
      </FormSection>
      <FormSection title="Address">
        <InputText
          {...entry}
          {...before('address2')}
          autoComplete={addressHints.street}
          name="address1"
          placeholderLabel="Street address"
          rules={addressRules.address1}
        />
        <InputText
          {...entry}
          {...before('city')}
          autoComplete={addressHints.unit}
          name="address2"
          placeholderLabel="Apt #, unit"
          rules={addressRules.address2}
        />
        <CityAndState
          city={{ ...entry, ...before('stateCode'), name: 'city', rules: addressRules.city }}
          state={{ ...field, name: 'stateCode', rules: addressRules.stateCode }}
        />
        <InputPair>
          <InputPostalCode
            {...entry}
            onSubmitEditing={Keyboard.dismiss}
            returnKeyType="done"
            rules={addressRules.postalCode}
          />
        </InputPair>
      </FormSection>
    </>
  );
}
