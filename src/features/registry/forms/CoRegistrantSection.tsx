import { InputPair } from '@/ui/inputs/InputPair';
import { InputText } from '@/ui/inputs/InputText';
import { FieldGroup } from './FieldGroup';
import { useIsWishlistForm, useRegistryEntry } from './RegistryForm';

/** Who makes the list together with the shopper. A wishlist is one person's. */
export const CoRegistrantSection = () => (useIsWishlistForm() ? null : <CoRegistrantNames />);

const CoRegistrantNames = () => (
  <FieldGroup label="Co-Registrant Name (Optional)">
    <InputPair>
      <InputText
        {...useRegistryEntry('coRegistrantFirstName')}
        placeholderLabel="First Name"
        textContentType="givenName"
      />
      <InputText
        {...useRegistryEntry('coRegistrantLastName')}
        placeholderLabel="Last Name"
        textContentType="familyName"
      />
    </InputPair>
  </FieldGroup>
);
