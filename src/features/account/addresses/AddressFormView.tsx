import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { useWindowDimensions } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { useIsCustomer } from '@/api/auth/selectors';
import { selectRestrictEmployeeShippingAddressEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectCartEmailAddress } from '@/features/cart/addresses/selectors';
import { selectCartApiErrorMessage } from '@/features/cart/selectors';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { Keyboard } from '@/platform/keyboard';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { FORM_PAGE_KEYBOARD, FormPage } from '@/ui/inputs/FormPage';
import { FormSection } from '@/ui/inputs/FormSection';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPair } from '@/ui/inputs/InputPair';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { useFirstFocus } from '@/ui/screens/useFirstFocus';
import { AddressOptionSwitch } from './AddressOptionSwitch';
import { addressRules } from './addressRules';

export interface AddressFormValues extends Omit<AddressDetails, 'addressId'> {
  /** At checkout only. */
  email?: string;
}

export interface AddressFormOptions {
  /** Keep it in the customer's address book. */
  saveAddress: boolean;
  useForBilling: boolean;
}

interface AddressFormViewProps {
  /** What the form begins with. */
  address?: AddressDetails;
  isPending: boolean;
  onSubmit: (values: AddressFormValues, options: AddressFormOptions) => void;
  title: string;
  type: CheckoutAddressFormScreenType;
}

const { ADDRESS, SHIPPING } = CheckoutAddressFormScreenType;

/** From this font scale on "State" no longer fits beside "City". */
const LARGE_TEXT = 1.2;

/** The form of a postal address, with how to reach who lives there. */
export function AddressFormView({
  address,
  isPending,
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
  const { fontScale } = useWindowDimensions();

  const [saveAddress, setSaveAddress] = useState(canSave);
  const [useForBilling, setUseForBilling] = useState(true);
  const { control, formState, handleSubmit, setFocus } = useForm<AddressFormValues>({
    defaultValues: {
      firstName: address?.firstName || account?.firstName || '',
      lastName: address?.lastName || account?.lastName || '',
      phoneNumber: address?.phoneNumber ?? '',
      ...(isForCheckout && { email: cartEmail || account?.email || '' }),
      address1: address?.address1 ?? '',
      address2: address?.address2 ?? '',
      city: address?.city ?? '',
      stateCode: address?.stateCode ?? '',
      postalCode: address?.postalCode ?? '',
    },
  });
  useFirstFocus(() => setFocus('firstName'));

  const form = { control, errors: formState.errors };
  const entry = { ...form, inputAccessoryViewID: FORM_PAGE_KEYBOARD };
  /** Has the keyboard's "next" key lead on. */
  const before = (field: keyof AddressFormValues) => ({
    onSubmitEditing: () => setFocus(field),
    returnKeyType: 'next' as const,
  });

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
      <FormPage isPending={isPending} onSubmit={submit} submitTitle="Save" title={title}>
        <ErrorBox message={cartError} />
        <FormSection title="Contact Info">
          <InputPair>
            <InputText
              {...entry}
              {...before('lastName')}
              autoComplete="name"
              name="firstName"
              placeholderLabel="First Name"
              rules={addressRules.firstName}
            />
            <InputText
              {...entry}
              {...before('phoneNumber')}
              autoComplete="name"
              name="lastName"
              placeholderLabel="Last Name"
              rules={addressRules.lastName}
            />
          </InputPair>
          <InputRow>
            <InputPhoneNumber
              {...entry}
              {...before(isForCheckout && !account?.email ? 'email' : 'address1')}
              autoComplete="tel"
              rules={addressRules.phoneNumber}
            />
          </InputRow>
          {isForCheckout && <InputEmail {...entry} {...before('address1')} />}
        </FormSection>
        <FormSection title="Address">
          <InputText
            {...entry}
            {...before('address2')}
            autoComplete="street-address"
            name="address1"
            placeholderLabel="Street address"
            rules={addressRules.address1}
          />
          <InputText
            {...entry}
            {...before('city')}
            autoComplete="street-address"
            name="address2"
            placeholderLabel="Apt #, unit"
            rules={addressRules.address2}
          />
          <InputPair isStacked={fontScale > LARGE_TEXT}>
            <InputText
              {...entry}
              {...before('stateCode')}
              autoComplete="street-address"
              name="city"
              placeholderLabel="City"
              rules={addressRules.city}
            />
            <InputRow>
              <InputSelect
                {...form}
                label="State"
                name="stateCode"
                options={SelectOptions.states}
                placeholderLabel="State"
                rules={addressRules.stateCode}
              />
            </InputRow>
          </InputPair>
          <InputPair>
            <InputPostalCode
              {...entry}
              onSubmitEditing={Keyboard.dismiss}
              returnKeyType="done"
              rules={addressRules.postalCode}
            />
          </InputPair>
        </FormSection>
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
