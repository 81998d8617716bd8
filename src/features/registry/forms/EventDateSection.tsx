/*
 * Combines the date picker with the destination fields of a registry form. The date's state
 * belongs to the caller, who passes it in as `eventDate`, while the city and state are bound to
 * the form by name.
 */
import { EventDatePicker } from './EventDatePicker';
import { FieldGroup } from './FieldGroup';
import { RegistryCityAndState } from './RegistryCityAndState';
import { useIsWishlistForm } from './RegistryForm';
import type { EventDate } from './useEventDate';

/** The date of the event and, unless it is a wishlist, the place. */
export function EventDateSection({ eventDate }: { eventDate: EventDate }) {
  // Follows the type selected in the form, so the destination fields come and go as the shopper
  // changes it.
  const isWishlist = useIsWishlistForm();
  return (
    <>
      <FieldGroup label="Event Date *">
        <EventDatePicker {...eventDate} />
      </FieldGroup>
      {!isWishlist && (
        <FieldGroup label="Where is your destination?">
          <RegistryCityAndState
            autoCapitalize="words"
            autoComplete="off"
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
