import { FormSection } from '@/ui/inputs/FormSection';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { NamePair } from '../forms/NamePair';
import { useRegistryEntry, useRegistryField } from '../forms/RegistryForm';

/** Where the gifts go. */
export const RegistryShippingAddressSection = () => (
  <FormSection title="Shipping Address">
    <NamePair first="shippingFirstName" last="shippingLastName" />
    <InputText
      {...useRegistryEntry('shippingAddress1')}
      autoComplete="address-line1"
      placeholderLabel="Street Address"
    />
    <InputText
      {...useRegistryEntry('shippingAddress2')}
      autoComplete="address-line2"
      placeholderLabel="Apt #, Unit"
    />
    <InputPair>
      <InputText
        {...useRegistryEntry('shippingCity')}
        autoComplete="street-address"
        placeholderLabel="City"
      />
      <InputRow>
        <InputSelect
          {...useRegistryField('shippingStateCode')}
          label="State"
          options={SelectOptions.states}
          placeholderLabel="State"
        />
      </InputRow>
    </InputPair>
    <InputPair>
      <InputText
        {...useRegistryEntry('shippingPostalCode')}
        autoComplete="postal-code"
        autoCorrect={false}
        keyboardType="numeric"
        placeholderLabel="Zip Code"
      />
      <InputText
        {...useRegistryEntry('shippingPhoneNumber')}
        autoComplete="tel"
        autoCorrect={false}
        keyboardType="phone-pad"
        placeholderLabel="Phone Number"
      />
    </InputPair>
  </FormSection>
);
