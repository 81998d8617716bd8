import { useState } from 'react';
import { useForm } from 'react-hook-form';
import {
  selectAccountInfo,
  selectRestrictEmployeeShippingAddressEnabled,
} from '@/api/account/selectors';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { useIsCustomer } from '@/api/auth/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { StringUtility } from '@/core/text/StringUtility';
import { selectCartEmailAddress } from '@/features/cart/addresses/selectors';
import { selectCartApiErrorMessage } from '@/features/cart/selectors';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { Keyboard } from '@/platform/keyboard';
import { FormPage } from '@/ui/inputs/FormPage';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { AddressFields, type AddressFormValues } from './AddressFields';
import { AddressOptionSwitch } from './AddressOptionSwitch';

interface AddressFormOptions {
  /** Whether to save the address to the customer's account. */
  saveAddress: boolean;
  useForBilling: boolean;
}

interface AddressFormViewProps {
  /** The initial values. */
  address?: AddressDetails;
  isPending: boolean;
  /** Why the address couldn't be saved. */
  errorMessage?: string;
  onSubmit: (values: AddressFormValues, options: AddressFormOptions) => void;
  title: string;
  type: CheckoutAddressFormScreenType;
}

const { ADDRESS, SHIPPING } = CheckoutAddressFormScreenType;

/** The form for an address and contact details. */
export function AddressFormView({
  address,
  isPending,
  errorMessage,
  onSubmit,
  title,
  type,
}: AddressFormViewProps) {
  const account = useAppSelector(selectAccountInfo);
  const cartEmail = useAppSelector(selectCartEmailAddress);
  const cartError = useAppSelector(selectCartApiErrorMessage);
  const mayOnlyUseSaved = useAppSelector(selectRestrictEmployeeShippingAddressEnabled);
  const canSave = useIsCustomer() && !mayOnlyUseSaved;
  const isForCheckout = type !== ADDRESS;

  const [saveAddress, setSaveAddress] = useState(canSave);
  const [useForBilling, setUseForBilling] = useState(true);
  const { control, formState, handleSubmit, setFocus } = useForm<AddressFormValues>({
    defaultValues: {
      firstName: address?.firstName || account?.firstName || '',
      lastName: address?.lastName || account?.lastName || '',
      phoneNumber: StringUtility.phoneDigits(address?.phoneNumber),
      ...(isForCheckout && { email: cartEmail || account?.email || '' }),
      address1: address?.address1 ?? '',
      address2: address?.address2 ?? '',
      city: address?.city ?? '',
      stateCode: address?.stateCode ?? '',
      postalCode: address?.postalCode ?? '',
      // Saving the form would erase a field that isn't in this list.
    } satisfies Required<Omit<AddressFormValues, 'email'>>,
  });
  useFirstFocus(() => setFocus('firstName'));

  function toggleSaving(isOn: boolean) {
    setSaveAddress(isOn);
    if (isOn) setFocus('postalCode');
  }
  const submit = handleSubmit((values) => {
    Keyboard.dismiss();
    onSubmit(values, { saveAddress, useForBilling });
  });

  return (
    <>
      <FormPage
        errorMessage={errorMessage || cartError}
        isPending={isPending}
        onSubmit={submit}
        submitTitle="Save"
        title={title}
      >
        <AddressFields
          control={control}
          errors={formState.errors}
          hasEmail={isForCheckout}
          setFocus={setFocus}
          skipsEmail={!!account?.email}
        />
        {isForCheckout && canSave && (
          <AddressOptionSwitch
            isOn={saveAddress}
            label="Save address for future orders"
            onToggle={toggleSaving}
          />
        )}
        {type === SHIPPING && (
          <AddressOptionSwitch
            isOn={useForBilling}
            label="Use this for my billing address"
            onToggle={setUseForBilling}
          />
        )}
      </FormPage>
      <LoadingIndicatorOverlay showLoading={isPending} />
    </>
  );
}
