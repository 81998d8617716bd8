import { InputPair } from '@/ui/inputs/InputPair';
import { InputText } from '@/ui/inputs/InputText';
import { type RegistryField, useRegistryEntry } from './RegistryForm';

interface NamePairProps {
  first: RegistryField;
  last: RegistryField;
  /** "off" for somebody else's names. */
  autoComplete?: 'name' | 'off';
}

/** The two names of a person, by their fields. */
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
