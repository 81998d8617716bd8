import { InputPair } from '@/ui/inputs/InputPair';
import { InputText } from '@/ui/inputs/InputText';
import { type RegistryField, useRegistryEntry } from './RegistryForm';

interface NamePairProps {
  first: RegistryField;
  last: RegistryField;
  /** Use "off" for another person's name. */
  autoComplete?: 'name' | 'off';
}

/** A first and last name. `first` and `last` are names of form fields. */
export const NamePair = ({ first, last, autoComplete = 'name' }: NamePairProps) => (
  <InputPair>
    <InputText
      {...useRegistryEntry(first)}
      autoComplete={autoComplete}
      placeholderLabel="First Name"
      textContentType="givenName"
    />
    <InputText
      {...useRegistryEntry(last)}
      autoComplete={autoComplete}
      placeholderLabel="Last Name"
      textContentType="familyName"
    />
  </InputPair>
);
