import { FieldGroup } from './FieldGroup';
import { NamePair } from './NamePair';
import { useIsWishlistForm } from './RegistryForm';

/** Who makes the list together with the shopper. A wishlist is one person's. */
export const CoRegistrantSection = () => (useIsWishlistForm() ? null : <CoRegistrantNames />);

const CoRegistrantNames = () => (
  <FieldGroup label="Co-Registrant Name (Optional)">
    <NamePair autoComplete="off" first="coRegistrantFirstName" last="coRegistrantLastName" />
  </FieldGroup>
);
