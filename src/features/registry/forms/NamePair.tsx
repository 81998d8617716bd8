import { InputPair } from '@/ui/inputs/InputPair';
import { InputText } from '@/ui/inputs/InputText';
import { firstNameField, lastNameField } from '@/ui/inputs/nameFields';
import { type RegistryField, useRegistryEntry } from './RegistryForm';

interface NamePairProps {
  first: RegistryField;
  last: RegistryField;
  /** Tells screen readers whose name it is, if the form also asks for the shopper's. */
  owner?: string;
  /** For another person's name. */
  autoComplete?: 'off';
}

/** A first and last name. `first` and `last` are names of form fields. */
export const NamePair = ({ first, last, owner, ...entry }: NamePairProps) => (
  <InputPair>
    <InputText
      {...firstNameField}
      {...useRegistryEntry(first)}
      {...entry}
      accessibilityLabel={owner && `${owner} First Name`}
      textContentType="givenName"
    />
    <InputText
      {...lastNameField}
      {...useRegistryEntry(last)}
      {...entry}
      accessibilityLabel={owner && `${owner} Last Name`}
      textContentType="familyName"
    />
  </InputPair>
);
