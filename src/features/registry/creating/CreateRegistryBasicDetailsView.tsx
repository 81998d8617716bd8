/*
 * Draws the first step of creating a registry: its type, the registrant, an optional partner and
 * the date. The text fields belong to react-hook-form, while the date is kept apart by
 * `useEventDate`, so `submit` has to check both before it passes the joined details to `onNext`.
 * Switching to a wishlist suggests a Christmas date and shortens the list of fields given to the
 * form.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { HolidaySubType, RegistryType } from '@/features/registry/types';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { CoRegistrantSection } from '../forms/CoRegistrantSection';
import { EventDateSection } from '../forms/EventDateSection';
import { RegistrantInfoSection } from '../forms/RegistrantInfoSection';
import { RegistryForm, type RegistryFormValues } from '../forms/RegistryForm';
import { RegistryTypeSection } from '../forms/RegistryTypeSection';
import { useEventDate } from '../forms/useEventDate';
import { validateCoRegistrant } from '../forms/validateCoRegistrant';
import { useIsWishlist } from '../selectors';
import { CreateRegistryStep } from './CreateRegistryStep';
import { type BasicDetails, getDefaultChristmasDate } from './newRegistry';

interface CreateRegistryBasicDetailsViewProps {
  registryType?: RegistryType;
  onNext: (details: BasicDetails) => void;
}

/**
 * The fields of a wishlist, in the order passed to `RegistryForm`. Other types also have the
 * partner and the destination.
 */
const NAMES = ['firstName', 'lastName', 'email'] as const;
const ALL = [
  ...NAMES,
  'coRegistrantFirstName',
  'coRegistrantLastName',
  'destinationCity',
  'destinationState',
] as const;

/** Asks for the type of the registry, the names and the date. */
export function CreateRegistryBasicDetailsView({
  registryType = RegistryType.WEDDING,
  onNext,
}: CreateRegistryBasicDetailsViewProps) {
  const account = useAppSelector(selectAccountInfo);
  // react-hook-form takes its default values on the first render, so account details that arrive
  // later wouldn't fill the fields. The parent has to draw this view once the account is known.
  const form = useForm<RegistryFormValues>({
    // Hidden fields have no value.
    shouldUnregister: true,
    defaultValues: {
      registryType,
      holidaySubType: HolidaySubType.ANYONE,
      firstName: account?.firstName ?? '',
      lastName: account?.lastName ?? '',
      email: account?.email ?? '',
    },
  });
  // Watches the type, so that a new choice redraws the view and updates the order of fields.
  const isWishlist = useIsWishlist(useWatch({ control: form.control, name: 'registryType' }));
  const { eventDate, ask } = useEventDate(null);
  // A ref is enough, as the flag is read only inside the suggestion and doesn't affect what is
  // drawn.
  const hasSubmitted = useRef(false);
  // An effect event sees the latest `eventDate` without making it a dependency. Otherwise picking
  // a date could run the effect again and overwrite the pick.
  const suggestChristmas = useEffectEvent(() => {
    // Once the step has been submitted, the date is the shopper's own and a later switch of type
    // leaves it alone.
    if (!hasSubmitted.current) eventDate.pick(getDefaultChristmasDate());
  });
  // Runs on the first render too, so a page opened for a wishlist starts with the suggested date.
  useEffect(() => {
    if (isWishlist) suggestChristmas();
  }, [isWishlist]);

  const submit = (values: RegistryFormValues) => {
    // Both checks run before either can end the function, so a missing date and an incomplete
    // partner are reported together instead of one after the other.
    const date = ask();
    const missing = validateCoRegistrant(values);
    if (missing) form.setError(missing.field, { message: missing.message }, { shouldFocus: true });
    if (!date || missing) return;
    hasSubmitted.current = true;
    // `values` holds no date of its own, so it is added here.
    onNext({ ...values, eventDate: date });
  };

  return (
    <CreateRegistryStep title="Let's Get Started">
      <RegistryForm form={form} order={isWishlist ? NAMES : ALL}>
        <View>
          <RegistryTypeSection />
          <RegistrantInfoSection />
          <CoRegistrantSection />
          <EventDateSection eventDate={eventDate} />
        </View>
      </RegistryForm>
      <GlobalButton
        disabled={Object.keys(form.formState.errors).length > 0}
        onPress={() => form.handleSubmit(submit)()}
        title="Next"
      />
    </CreateRegistryStep>
  );
}
