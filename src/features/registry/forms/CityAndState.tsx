/*
 * Lays out a city text field and a state select, both bound to the registry form by the field
 * names passed in. The city uses `useRegistryEntry`, so its "next" key follows the form's field
 * order, while the state needs only `useRegistryField`.
 */
import { useWindowDimensions } from 'react-native';
import type { EntryProps } from '@/ui/inputs/FieldEntry';
import { InputPair, LARGE_TEXT } from '@/ui/inputs/InputPair';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { type RegistryField, useRegistryEntry, useRegistryField } from './RegistryForm';

/**
 * The inherited props are spread last, so a `returnKeyType` given here replaces the one from the
 * field order.
 */
interface CityAndStateProps extends EntryProps {
  city: RegistryField;
  state: RegistryField;
}

/**
 * A city and a state. `city` and `state` are names of form fields. Other props go to the city
 * field.
 */
export const CityAndState = ({ city, state, ...entry }: CityAndStateProps) => (
  <InputPair isStacked={useWindowDimensions().fontScale > LARGE_TEXT}>
    <InputText {...useRegistryEntry(city)} placeholderLabel="City" {...entry} />
    <InputRow>
      <InputSelect
        {...useRegistryField(state)}
        label="State"
        options={SelectOptions.states}
        placeholderLabel="State"
      />
    </InputRow>
  </InputPair>
);
