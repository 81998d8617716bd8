import type { Control, FieldErrors, UseFormSetFocus } from 'react-hook-form';
import { useWindowDimensions } from 'react-native';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { Keyboard } from '@/platform/keyboard';
import { addressRules } from '@/ui/inputs/addressRules';
import { FORM_PAGE_KEYBOARD } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPair, LARGE_TEXT } from '@/ui/inputs/InputPair';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';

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
  const { fontScale } = useWindowDimensions();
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
          <InputText
            {...entry}
            {...before('lastName')}
            autoComplete="name"
            name="firstName"
            placeholderLabel="First Name"
            rules={addressRules.firstName}
          />
          <InputText
            {...entry}
            {...before('phoneNumber')}
            autoComplete="name"
            name="lastName"
            placeholderLabel="Last Name"
            rules={addressRules.lastName}
          />
        </InputPair>
        <InputRow>
          <InputPhoneNumber
            {...entry}
            {...before(hasEmail && !skipsEmail ? 'email' : 'address1')}
            autoComplete="tel"
            rules={addressRules.phoneNumber}
          />
        </InputRow>
        {hasEmail && <InputEmail {...entry} {...before('address1')} />}
      </FormSection>
      <FormSection title="Address">
        <InputText
          {...entry}
          {...before('address2')}
          autoComplete="street-address"
          name="address1"
          placeholderLabel="Street address"
          rules={addressRules.address1}
        />
        <InputText
          {...entry}
          {...before('city')}
          autoComplete="street-address"
          name="address2"
          placeholderLabel="Apt #, unit"
          rules={addressRules.address2}
        />
        <InputPair isStacked={fontScale > LARGE_TEXT}>
          <InputText
            {...entry}
            {...before('stateCode')}
            autoComplete="street-address"
            name="city"
            placeholderLabel="City"
            rules={addressRules.city}
          />
          <InputRow>
            <InputSelect
              {...field}
              label="State"
              name="stateCode"
              options={SelectOptions.states}
              placeholderLabel="State"
              rules={addressRules.stateCode}
            />
          </InputRow>
        </InputPair>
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
