import { InputPair } from '@/ui/inputs/InputPair';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { EventDatePicker } from './EventDatePicker';
import { FieldGroup } from './FieldGroup';
import { useIsWishlistForm, useRegistryEntry, useRegistryField } from './RegistryForm';
import type { EventDate } from './useEventDate';

/** When the event is and, unless it is a wishlist, where. */
export function EventDateSection({ eventDate }: { eventDate: EventDate }) {
  const isWishlist = useIsWishlistForm();
  return (
    <>
      <FieldGroup label="Event Date *">
        <EventDatePicker {...eventDate} />
      </FieldGroup>
      {!isWishlist && <Destination />}
    </>
  );
}

const Destination = () => (
  <FieldGroup label="Where is your destination?">
    <InputPair>
      <InputText
        {...useRegistryEntry('destinationCity')}
        autoCapitalize="words"
        placeholderLabel="City"
        returnKeyType="done"
        textContentType="addressCity"
      />
      <InputRow>
        <InputSelect
          {...useRegistryField('destinationState')}
          label="State"
          options={SelectOptions.states}
          placeholderLabel="State"
        />
      </InputRow>
    </InputPair>
  </FieldGroup>
);
