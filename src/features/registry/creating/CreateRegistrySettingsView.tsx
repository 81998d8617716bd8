/*
 * Collects the last answers for a new registry or wishlist and hands them to `onCreate` as a
 * single settings object. The name, link and message live in the react-hook-form instance, which
 * the fields below `RegistryForm` reach through `useRegistryEntry`, while the two switches live in
 * plain component state. Pressing Create validates the form and then merges both sources.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { View } from 'react-native';
import { RegistryPrivacy } from '@/features/registry/types';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputText } from '@/ui/inputs/InputText';
import { buttonSpinner } from '@/ui/loaders/buttonSpinner';
import { TermsAgreement } from '@/ui/text/TermsAgreement';
import { CustomLinkField } from '../forms/CustomLinkField';
import { PrivacyToggle } from '../forms/PrivacyToggle';
import { RegistryForm, type RegistryFormValues, useRegistryEntry } from '../forms/RegistryForm';
import { RegistryFormSection } from '../forms/RegistryFormSection';
import { RegistryPrivacySection } from '../forms/RegistryPrivacySection';
import { RegistryViewOptions } from '../forms/RegistryViewOptions';
import { nounOf } from '../texts';
import { CreateRegistryStep } from './CreateRegistryStep';
import type { RegistrySettings } from './newRegistry';

interface CreateRegistrySettingsViewProps {
  isWishlist: boolean;
  isPending: boolean;
  onCreate: (settings: RegistrySettings) => void;
}

/**
 * Follows the order in which the fields stand on the page, so a field that is moved or added below
 * has to be moved or added here too.
 */
const ORDER = ['name', 'customLink', 'registryMessage'] as const;

/** Asks for the name, the link and the privacy settings. */
export function CreateRegistrySettingsView({
  isWishlist,
  isPending,
  onCreate,
}: CreateRegistrySettingsViewProps) {
  // Created here rather than further down because the Create button stands outside `RegistryForm`
  // and still needs `handleSubmit`.
  const form = useForm<RegistryFormValues>();
  const [isPrivate, setIsPrivate] = useState(false);
  // Stays false for a registry, since the control that changes it is drawn for wishlists only.
  const [keepItSurprise, setKeepItSurprise] = useState(false);

  // `handleSubmit` calls back only if validation passes, so `onCreate` doesn't see rejected
  // values. With both switches untouched, it receives `PUBLIC` and `hidePurchaseDetails: false`.
  const create = form.handleSubmit(({ name, customLink, registryMessage }) =>
    onCreate({
      name,
      customLink,
      registryMessage,
      privacy: isPrivate ? RegistryPrivacy.PRIVATE : RegistryPrivacy.PUBLIC,
      hidePurchaseDetails: keepItSurprise,
    }),
  );

  return (
    <CreateRegistryStep title="One Last Thing">
      <RegistryForm form={form} order={ORDER}>
        <View>
          <NameField title={`${nounOf(isWishlist)} Name`} />
          <CustomLinkField placeholder="our-big-day" title="Custom Link *" />
          <MessageField />
          {isWishlist && (
            <RegistryViewOptions
              keepItSurprise={keepItSurprise}
              onKeepItSurpriseChange={setKeepItSurprise}
            />
          )}
          <RegistryPrivacySection />
          <PrivacyToggle onValueChange={setIsPrivate} value={isPrivate} />
        </View>
      </RegistryForm>
      <GlobalButton
        disabled={isPending}
        onPress={create}
        renderIcon={buttonSpinner(isPending)}
        title="Create"
      />
      <TermsAgreement by="creating a registry or wishlist" />
    </CreateRegistryStep>
  );
}

/**
 * A component of its own, so that its hook runs below `RegistryForm`. The title "Registry Name"
 * becomes the heading "Registry Name *", but stays without the asterisk as the placeholder.
 */
const NameField = ({ title }: { title: string }) => (
  <RegistryFormSection title={`${title} *`}>
    <InputText {...useRegistryEntry('name')} autoCorrect={false} placeholder={title} />
  </RegistryFormSection>
);

const MessageField = () => (
  <RegistryFormSection
    title="Add a Message for your Guests"
    tooltipText="Welcome your guests with a personal message displayed on your registry homepage"
  >
    <InputText
      {...useRegistryEntry('registryMessage')}
      autoCorrect={false}
      isTextAreaBox
      placeholder="Message for Your Guests (Optional)"
      showCharacterCount
      textAreaBoxHeight={2}
    />
  </RegistryFormSection>
);
