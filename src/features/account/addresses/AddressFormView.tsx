import { useRef, useState } from 'react';
import { type FieldValues, useForm } from 'react-hook-form';
import { StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { selectAccountInfo } from '@/api/account/selectors';
import type { AddressDetails } from '@/api/addresses/addressDetails';
import { useIsCustomer } from '@/api/auth/selectors';
import { selectRestrictEmployeeShippingAddressEnabled } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectCartEmailAddress } from '@/features/cart/addresses/selectors';
import { selectCartApiErrorMessage } from '@/features/cart/selectors';
import { CheckoutAddressFormScreenType } from '@/features/checkout/addresses/formTypes';
import { Keyboard } from '@/platform/keyboard';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { GlobalHeader } from '@/ui/headers/GlobalHeader';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { InputEmail } from '@/ui/inputs/InputEmail';
import { InputPhoneNumber } from '@/ui/inputs/InputPhoneNumber';
import { InputPostalCode } from '@/ui/inputs/InputPostalCode';
import { InputRow } from '@/ui/inputs/InputRow';
import { InputSection } from '@/ui/inputs/InputSection';
import { InputSelect } from '@/ui/inputs/InputSelect';
import { InputText } from '@/ui/inputs/InputText';
import { KeyboardAccessoryViewButton } from '@/ui/inputs/KeyboardAccessoryViewButton';
import { SelectOptions } from '@/ui/inputs/SelectOptions';
import { LoadingIndicatorOverlay } from '@/ui/loaders/LoadingIndicatorOverlay';
import { KeyboardAwareScrollView } from '@/ui/screens/KeyboardAwareScrollView';
import { usePaddingBottom } from '@/ui/sheets/usePaddingBottom';
import { Colors } from '@/ui/theme/colors';
import { LayoutStyles, Spacing } from '@/ui/theme/spacing';
import { AddressOptionSwitch } from './AddressOptionSwitch';
import { addressRules } from './addressRules';

export interface AddressFormValues extends Omit<AddressDetails, 'addressId'> {
  /** At checkout only. */
  email: string;
}

interface SubmitOptions {
  /** Keep it in the customer's address book. */
  saveAddress: boolean;
  useForBilling: boolean;
}

interface AddressFormViewProps {
  address?: AddressDetails;
  isPending: boolean;
  onSubmit: (values: AddressFormValues, options: SubmitOptions) => void;
  title: string;
  type: CheckoutAddressFormScreenType;
}

/** Of this font scale on two fields no longer stand side by side. */
const LARGE_TEXT = 1.2;
const KEYBOARD_BAR = 'addressForm';

/** Has the keyboard's "next" key lead on. */
const next = (field: React.RefObject<{ focus: () => void } | null>) => ({
  onSubmitEditing: () => field.current?.focus(),
  returnKeyType: 'next' as const,
});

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
  const isForCheckout = type !== CheckoutAddressFormScreenType.ADDRESS;
  const { fontScale } = useWindowDimensions();
  const paddingBottom = usePaddingBottom();

  const [saveAddress, setSaveAddress] = useState(canSave);
  const [useForBilling, setUseForBilling] = useState(true);
  const { control, formState, handleSubmit } = useForm<AddressFormValues & FieldValues>({
    defaultValues: {
      firstName: address?.firstName || account?.firstName || '',
      lastName: address?.lastName || account?.lastName || '',
      phoneNumber: address?.phoneNumber ?? '',
      email: cartEmail || account?.email || '',
      address1: address?.address1 ?? '',
      address2: address?.address2 ?? '',
      city: address?.city ?? '',
      stateCode: address?.stateCode ?? '',
      postalCode: address?.postalCode ?? '',
    },
  });
  const form = { control, errors: formState.errors, inputAccessoryViewID: KEYBOARD_BAR };

  const [lastName, phone, email] = [useField(), useField(), useField()];
  const [street, apartment, city, zip] = [useField(), useField(), useField(), useField()];
  const state = useRef<{ focus: () => void }>(null);
  const asksForEmail = isForCheckout && !account?.email;

  function submit({ email: reachedAt, ...values }: AddressFormValues) {
    Keyboard.dismiss();
    const filled = { ...values, email: isForCheckout ? reachedAt : '' };
    onSubmit(filled, { saveAddress, useForBilling });
  }
  const save = handleSubmit(submit);

  return (
    <View style={LayoutStyles.fill}>
      <GlobalHeader backText="Cancel" textAlign="center" title={title} titleStyle="secondary" />
      <KeyboardAwareScrollView>
        <InputSection>
          <ErrorBox message={cartError} />
          <SectionHeader title="Contact Info" />
          <InputRow>
            <InputText
              {...form}
              {...next(lastName)}
              autoComplete="name"
              autoFocus
              name="firstName"
              placeholderLabel="First Name"
              rules={addressRules.firstName}
            />
            <InputText
              {...form}
              {...next(phone)}
              autoComplete="name"
              name="lastName"
              placeholderLabel="Last Name"
              ref={lastName}
              rules={addressRules.lastName}
            />
          </InputRow>
          <InputPhoneNumber
            {...form}
            {...next(asksForEmail ? email : street)}
            autoComplete="tel"
            name="phoneNumber"
            ref={phone}
            rules={addressRules.phoneNumber}
          />
          {isForCheckout && (
            <InputEmail {...form} {...next(street)} autoComplete="email" name="email" ref={email} />
          )}
        </InputSection>
        <InputSection>
          <SectionHeader title="Address" />
          <InputText
            {...form}
            {...next(apartment)}
            autoComplete="street-address"
            name="address1"
            placeholderLabel="Street address"
            ref={street}
            rules={addressRules.address1}
          />
          <InputText
            {...form}
            {...next(city)}
            autoComplete="street-address"
            name="address2"
            placeholderLabel="Apt #, unit"
            ref={apartment}
            rules={addressRules.address2}
          />
          <FieldPair isStacked={fontScale > LARGE_TEXT}>
            <InputText
              {...form}
              {...next(state)}
              autoComplete="street-address"
              name="city"
              placeholderLabel="City"
              ref={city}
              rules={addressRules.city}
            />
            <InputSelect
              control={control}
              errors={formState.errors}
              label="State"
              name="stateCode"
              options={SelectOptions.states}
              placeholderLabel="State"
              ref={state}
              rules={addressRules.stateCode}
            />
          </FieldPair>
          <View style={styles.half}>
            <InputPostalCode
              {...form}
              autoComplete="postal-code"
              name="postalCode"
              onSubmitEditing={Keyboard.dismiss}
              ref={zip}
              returnKeyType="done"
              rules={addressRules.postalCode}
            />
          </View>
        </InputSection>
        {isForCheckout && canSave && (
          <AddressOptionSwitch
            isOn={saveAddress}
            label="Save address for future orders"
            onToggle={setSaveAddress}
          />
        )}
        {type === CheckoutAddressFormScreenType.SHIPPING && (
          <AddressOptionSwitch
            isOn={useForBilling}
            label="Use this for my billing address"
            onToggle={setUseForBilling}
          />
        )}
      </KeyboardAwareScrollView>
      <View style={[styles.bar, { paddingBottom }]}>
        <GlobalButton disabled={isPending} onPress={save} title="Save" />
      </View>
      <KeyboardAccessoryViewButton
        disabled={isPending}
        inputAccessoryViewId={KEYBOARD_BAR}
        onPress={save}
        title="Save"
        variant="secondary"
      />
      <LoadingIndicatorOverlay showLoading={isPending} />
    </View>
  );
}

const useField = () => useRef<TextInput>(null);

const FieldPair = ({ isStacked, children }: { isStacked: boolean; children: React.ReactNode }) =>
  isStacked ? children : <InputRow>{children}</InputRow>;

const styles = StyleSheet.create({
  half: { width: '50%' },
  bar: {
    paddingHorizontal: Spacing.GUTTER,
    paddingTop: Spacing.X3,
    borderTopWidth: 1,
    borderTopColor: Colors.GRAY_100,
    backgroundColor: Colors.WHITE,
  },
});
