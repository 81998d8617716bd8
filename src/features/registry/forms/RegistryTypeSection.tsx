/*
 * Asks for the registry type and, once a wishlist is selected, for the holiday type too. The first
 * select writes `registryType` to the form, and `useIsWishlistForm` watches that field, which
 * makes the second select appear or disappear.
 */
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { getHolidaySubTypeOptions, getRegistryTypeOptions } from '../texts';
import { useIsWishlistForm, useRegistryField } from './RegistryForm';

/**
 * Both lists are built once, when the module loads, and shared by all renders.
 */
const TYPES = getRegistryTypeOptions();
const SUB_TYPES = getHolidaySubTypeOptions();

/** Asks for the type of the registry. */
export const RegistryTypeSection = () => (
  <>
    <InputRow>
      <InputSelect
        {...useRegistryField('registryType')}
        label="Registry Type"
        options={TYPES}
        placeholderLabel="What are you celebrating?"
      />
    </InputRow>
    {useIsWishlistForm() && <HolidaySubTypeField />}
  </>
);

/**
 * A component of its own, so that its hook runs only while the field is shown.
 */
const HolidaySubTypeField = () => (
  <InputRow>
    <InputSelect
      {...useRegistryField('holidaySubType')}
      label="Holiday Type"
      options={SUB_TYPES}
      placeholderLabel="Intended For"
    />
  </InputRow>
);
