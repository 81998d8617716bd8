/*
 * Asks for the owner's name and email, with wording that depends on whether the form is for a
 * wishlist. Both cases fill the same form fields, so a change of type alters only the texts.
 */
import { InputEmail } from '@/ui/inputs/InputEmail';
import { FieldGroup } from './FieldGroup';
import { NamePair } from './NamePair';
import { useIsWishlistForm, useRegistryEntry } from './RegistryForm';

/** The owner's name and email address. */
export function RegistrantInfoSection() {
  const isWishlist = useIsWishlistForm();
  // `InputEmail` has its own rules.
  const { rules: _, ...email } = useRegistryEntry('email');
  // `NamePair` gets no `owner` here, so its fields have no spoken label of their own.
  return (
    <FieldGroup label={isWishlist ? 'Who is this wishlist for?' : 'Your Name'}>
      <NamePair first="firstName" last="lastName" />
      <InputEmail
        {...email}
        placeholderLabel={isWishlist ? 'Email for this wishlist' : 'Your Email Address'}
      />
    </FieldGroup>
  );
}
