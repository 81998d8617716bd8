/*
 * Draws the form that edits a registry and sends the service just the values that differ from the
 * stored ones. The registry from the store gives the form its initial values. Text fields and the
 * registry type live in react-hook-form, while the event date, the privacy switch and the
 * purchase-details switch have their own state next to it. Both are merged for `updatesOf`, which
 * decides whether "Save Changes" is enabled and, on submit, what is dispatched. A registry that is
 * reloaded while the page is open takes the same path, so untouched fields follow it and edited
 * ones stay.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { failureToast } from '@/core/messages/toasts';
import type { RegistryStackScreens } from '@/core/routes';
import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { RegistryPrivacy } from '@/features/registry/types';
import { FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputText } from '@/ui/inputs/InputText';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useParams } from '@/ui/screens/useParams';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';
import { selectRegistryById } from '../details/selectors';
import { eventDayOf } from '../eventDay';
import { CoRegistrantSection } from '../forms/CoRegistrantSection';
import { CustomLinkField } from '../forms/CustomLinkField';
import { EventDateSection } from '../forms/EventDateSection';
import { PrivacyToggle } from '../forms/PrivacyToggle';
import { RegistrantInfoSection } from '../forms/RegistrantInfoSection';
import {
  type RegistryField,
  RegistryForm,
  type RegistryFormValues,
  useIsWishlistForm,
  useRegistryEntry,
} from '../forms/RegistryForm';
import { RegistryFormSection } from '../forms/RegistryFormSection';
import { RegistryPrivacySection } from '../forms/RegistryPrivacySection';
import { RegistryTypeSection } from '../forms/RegistryTypeSection';
import { RegistryViewOptions } from '../forms/RegistryViewOptions';
import { useEventDate } from '../forms/useEventDate';
import { validateCoRegistrant } from '../forms/validateCoRegistrant';
import type { RegistryDetailsModel } from '../models';
import { editRegistryDetails } from '../operations';
import { selectIsPendingRegistryId, useIsWishlist, useIsWishlistById } from '../selectors';
import { nounOf } from '../texts';
import { RegistryShippingAddressSection } from './RegistryShippingAddressSection';
import { formValuesOf, SHIPPING_FIELDS, updatesOf } from './registryUpdates';

/**
 * Both orders end with these fields, so a field added here joins the wishlist form and the
 * registry form alike.
 */
const SETTINGS = ['customLink', 'registryMessage', ...SHIPPING_FIELDS] as const;
/**
 * Lacks the destination and co-registrant fields, which are hidden for wishlists.
 */
const WISHLIST_ORDER: RegistryField[] = [
  'name',
  'registryType',
  'firstName',
  'lastName',
  'email',
  ...SETTINGS,
];
const REGISTRY_ORDER: RegistryField[] = [
  'name',
  'registryType',
  'destinationCity',
  'destinationState',
  'firstName',
  'lastName',
  'email',
  'coRegistrantFirstName',
  'coRegistrantLastName',
  ...SETTINGS,
];

/**
 * Adds this route to the shared parameter types, so that `useParams` knows its shape. Only the id
 * is passed; the registry itself is read from the store.
 */
declare module '@/core/routeParams' {
  interface RouteParams {
    [RegistryStackScreens.REGISTRY_EDIT_DETAILS]: { registryId: string };
  }
}

/** Edits the details of a registry. */
export function RegistryEditDetailsScreen() {
  const { registryId } = useParams<typeof RegistryStackScreens.REGISTRY_EDIT_DETAILS>();
  const loaded = useParametricSelector(selectRegistryById, registryId);
  // The registry is removed when the session is lost, but the form stays.
  const [registry, setRegistry] = useState(loaded);
  // React allows setting state while rendering if a condition ends the loop: the next pass finds
  // both equal. A registry that disappears from the store is ignored here, so the last known one
  // stays. This relies on the selector returning the same object until the data changes.
  if (loaded && loaded !== registry) setRegistry(loaded);
  return registry && <EditForm registry={registry} />;
}

/**
 * Expects a registry that is already loaded. It is drawn without a `key`, so a reloaded registry
 * reaches the same form instance and the shopper's entries survive.
 */
function EditForm({ registry }: { registry: RegistryDetailsModel }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const whileOpen = useWhileOpen();
  const isPending = useParametricSelector(selectIsPendingRegistryId, registry.id);
  // The title's noun is looked up by the registry's id, whereas `isWishlist` below follows the
  // type that is currently chosen in the form.
  const noun = nounOf(useIsWishlistById(registry.id));
  const form = useForm<RegistryFormValues>({
    // Hidden fields have no value.
    shouldUnregister: true,
    // If the registry is reloaded while the form is open, update all fields that the shopper hasn't
    // changed.
    values: formValuesOf(registry),
    resetOptions: { keepDirtyValues: true },
  });
  // Watching all values redraws the page on each change, which keeps `hasChanges` and the field
  // order current. Despite the cast, hidden fields are undefined here.
  const values = useWatch({ control: form.control }) as RegistryFormValues;
  const isWishlist = useIsWishlist(values.registryType);
  const { eventDate, ask } = useEventDate(eventDayOf(registry.eventDate));
  // Undefined until the shopper uses the switch. Until then the registry's own value is shown,
  // even after a reload; afterwards the choice wins, also if it is `false`, because `??` skips
  // only null and undefined.
  const [chosenPrivacy, setIsPrivate] = useState<boolean>();
  const [chosenHiding, setHidePurchaseDetails] = useState<boolean>();
  // `===` binds tighter than `??`, so this reads as the choice or else the result of the
  // comparison.
  const isPrivate = chosenPrivacy ?? registry.privacy === RegistryPrivacy.PRIVATE;
  const hidePurchaseDetails = chosenHiding ?? registry.hidePurchaseDetails ?? false;
  const edits = { eventDate: eventDate.date, isPrivate, hidePurchaseDetails };
  // Compares with the stored registry instead of tracking edits: a name that is changed from
  // "Ours" to "Ours!" and back leaves no updates, and the button is disabled again.
  const hasChanges = Object.keys(updatesOf({ ...edits, values }, registry)).length > 0;

  const save = form.handleSubmit((entered) => {
    const missing = validateCoRegistrant(entered);
    if (missing) form.setError(missing.field, { message: missing.message }, { shouldFocus: true });
    // `ask` has to come first. If `missing` were tested before it, an incomplete co-registrant
    // would skip the check of the event date, and the shopper would learn of the two problems one
    // after the other.
    if (!ask() || missing) return;
    // Computed again from the submitted values rather than from those of the last render.
    const updates = updatesOf({ ...edits, values: entered }, registry);
    dispatch(
      editRegistryDetails({
        payload: { registryId: registry.id, updates },
        onSuccess: whileOpen(() => navigation.goBack()),
        // On failure the page stays open with everything that was entered. An empty reason also
        // falls back to the general message.
        onError: (reason) =>
          dispatch(failureToast(reason || 'Failed to update registry details. Please try again.')),
      }),
    );
  });

  return (
    <RegistryForm form={form} order={isWishlist ? WISHLIST_ORDER : REGISTRY_ORDER}>
      <FormPage
        backIcon="back"
        canSubmit={hasChanges}
        isPending={isPending}
        onSubmit={save}
        submitTitle="Save Changes"
        title={`Edit ${noun}`}
      >
        <FormSection title="Basic Information">
          <NameField />
          <RegistryTypeSection />
          <EventDateSection eventDate={eventDate} />
        </FormSection>
        <FormSection title="Registrant Information">
          <RegistrantInfoSection />
          <CoRegistrantSection />
        </FormSection>
        <FormSection>
          <CustomLinkField title="Custom Link" />
          {isWishlist && (
            <RegistryViewOptions
              keepItSurprise={hidePurchaseDetails}
              onKeepItSurpriseChange={setHidePurchaseDetails}
            />
          )}
          <RegistryPrivacySection />
          <PrivacyToggle onValueChange={setIsPrivate} value={isPrivate} />
          <MessageField />
        </FormSection>
        <RegistryShippingAddressSection />
      </FormPage>
      <LoadingIndicatorOverlay showLoading={isPending} />
    </RegistryForm>
  );
}

/**
 * A component of its own because its hooks find the form without being given it, so they must run
 * below `RegistryForm`. `EditForm` draws that element and is therefore above it.
 */
const NameField = () => (
  <InputText
    {...useRegistryEntry('name')}
    placeholderLabel={`${nounOf(useIsWishlistForm())} Name`}
  />
);

/**
 * Needs to be inside `RegistryForm` too. Clearing the message is a change: the empty string
 * differs from the stored text and is sent.
 */
const MessageField = () => (
  <RegistryFormSection
    title="Message for Guests"
    tooltipText="Welcome your guests with a personal message displayed on your registry or wishlist homepage"
  >
    <InputText
      {...useRegistryEntry('registryMessage')}
      autoCorrect={false}
      isTextAreaBox
      placeholder="Add a message for your guests (optional)"
      textAreaBoxHeight={4}
    />
  </RegistryFormSection>
);
