import { InputPair } from '@/ui/inputs/InputPair';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { type RegistryField, useRegistryEntry } from './RegistryForm';

interface NamePairProps {
  first: RegistryField;
  last: RegistryField;
  /** For another person's name. */
  autoComplete?: 'off';
}

/** A first and last name. `first` and `last` are names of form fields. */
export const NamePair = ({ first, last, ...entry }: NamePairProps) => (
  <InputPair>
    <InputText
      {...firstNameField}
      {...useRegistryEntry(first)}
      {...entry}
      textContentType="givenName"
    />
    <InputText
      {...lastNameField}
      {...useRegistryEntry(last)}
      {...entry}
      textContentType="familyName"
    />
  </InputPair>
);
