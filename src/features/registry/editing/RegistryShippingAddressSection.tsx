import { addressHints } from '@/platform/addressHints';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputText } from '@/ui/inputs/InputText';
import { NamePair } from '../forms/NamePair';
import { RegistryCityAndState } from '../forms/RegistryCityAndState';
import { useRegistryEntry } from '../forms/RegistryForm';

/** The address that gifts are shipped to. */
export const RegistryShippingAddressSection = () => (
  <FormSection title="Shipping Address">
    <NamePair first="shippingFirstName" last="shippingLastName" owner="Shipping" />
    <InputText
      {...useRegistryEntry('shippingAddress1')}
      autoComplete={addressHints.street}
      placeholderLabel="Street Address"
    />
    <InputText
      {...useRegistryEntry('shippingAddress2')}
      autoComplete={addressHints.unit}
      placeholderLabel="Apt #, Unit"
    />
    <RegistryCityAndState city="shippingCity" state="shippingStateCode" />
    <InputPair>
      <InputText
        {...useRegistryEntry('shippingPostalCode')}
        autoComplete="postal-code"
        autoCorrect={false}
        keyboardType="numeric"
        placeholderLabel="Zip Code"
      />
      <InputPhoneNumber {...useRegistryEntry('shippingPhoneNumber')} />
    </InputPair>
  </FormSection>
);
