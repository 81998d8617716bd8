import { FieldGroup } from './FieldGroup';
import { NamePair } from './NamePair';
import { useIsWishlistForm } from './RegistryForm';

/** The names of the second owner. Wishlists have only one owner. */
export const CoRegistrantSection = () => (useIsWishlistForm() ? null : <CoRegistrantNames />);

const CoRegistrantNames = () => (
  <FieldGroup label="Co-Registrant Name (Optional)">
    <NamePair
      autoComplete="off"
      first="coRegistrantFirstName"
      last="coRegistrantLastName"
      owner="Co-Registrant"
    />
  </FieldGroup>
);
