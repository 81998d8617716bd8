import { CityAndState } from '@/ui/inputs/CityAndState';
import type { EntryProps } from '@/ui/inputs/FieldEntry';
import { type RegistryField, useRegistryEntry, useRegistryField } from './RegistryForm';

interface RegistryCityAndStateProps extends EntryProps {
  city: RegistryField;
  state: RegistryField;
}

/** `city` and `state` are names of form fields. Other props go to the city field. */
export const RegistryCityAndState = ({ city, state, ...entry }: RegistryCityAndStateProps) => (
  <CityAndState city={{ ...useRegistryEntry(city), ...entry }} state={useRegistryField(state)} />
);
