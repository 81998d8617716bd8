import { CityAndState } from './CityAndState';
import { EventDatePicker } from './EventDatePicker';
import { FieldGroup } from './FieldGroup';
import { useIsWishlistForm } from './RegistryForm';
import type { EventDate } from './useEventDate';

/** When the event is and, unless it is a wishlist, where. */
export function EventDateSection({ eventDate }: { eventDate: EventDate }) {
  const isWishlist = useIsWishlistForm();
  return (
    <>
      <FieldGroup label="Event Date *">
        <EventDatePicker {...eventDate} />
      </FieldGroup>
      {!isWishlist && (
        <FieldGroup label="Where is your destination?">
          <CityAndState
            autoCapitalize="words"
            city="destinationCity"
            returnKeyType="done"
            state="destinationState"
            textContentType="addressCity"
          />
        </FieldGroup>
      )}
    </>
  );
}
