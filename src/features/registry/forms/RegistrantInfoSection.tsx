import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputText } from '@/ui/inputs/InputText';
import { FieldGroup } from './FieldGroup';
import { useIsWishlistForm, useRegistryEntry } from './RegistryForm';

/** Whose registry it is. */
export function RegistrantInfoSection() {
  const isWishlist = useIsWishlistForm();
  // An e-mail address brings its own rules.
  const { rules: _, ...email } = useRegistryEntry('email');
  return (
    <FieldGroup label={isWishlist ? 'Who is this wishlist for?' : 'Your Name'}>
      <InputPair>
        <InputText
          {...useRegistryEntry('firstName')}
          autoComplete="name"
          placeholderLabel="First Name"
          textContentType="givenName"
        />
        <InputText
          {...useRegistryEntry('lastName')}
          autoComplete="name"
          placeholderLabel="Last Name"
          textContentType="familyName"
        />
      </InputPair>
      <InputEmail
        {...email}
        placeholderLabel={isWishlist ? 'Email for this wishlist' : 'Your Email Address'}
      />
    </FieldGroup>
  );
}
