import { useEffect } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import { HolidaySubType } from '@/core/constants/enums';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { getHolidaySubTypeOptions, getRegistryTypeOptions } from '../texts';
import { type RegistryFormValues, useIsWishlistForm, useRegistryField } from './RegistryForm';

const TYPES = getRegistryTypeOptions();
const SUB_TYPES = getHolidaySubTypeOptions();

/** What the registry is for. */
export function RegistryTypeSection() {
  const { control, setValue } = useFormContext<RegistryFormValues>();
  const isWishlist = useIsWishlistForm();
  const holidaySubType = useWatch({ control, name: 'holidaySubType' });

  useEffect(() => {
    if (isWishlist && !holidaySubType) {
      setValue('holidaySubType', HolidaySubType.ANYONE, { shouldValidate: true });
    }
  }, [isWishlist, holidaySubType, setValue]);

  return (
    <>
      <InputRow>
        <InputSelect
          {...useRegistryField('registryType')}
          label="Registry Type"
          options={TYPES}
          placeholderLabel="What are you celebrating?"
        />
      </InputRow>
      {isWishlist && <HolidaySubTypeField />}
    </>
  );
}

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
