/*
 * Puts together the part of checkout that settles where and how the order ships. It draws nothing
 * if the order needs no address; otherwise it shows the registry's recipient or the shopper's own
 * address, followed by the recipient toggle, the shipping method and the gift message. A press on
 * the address runs choose, which opens a sheet or a form. The sheet's open state lives in the
 * checkout context, so other components under that provider can open it too.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import {
  selectHasSavedAddress,
  selectMayOnlyShipToSavedAddresses,
} from '@/api/addresses/selectors';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectShowPOBoxWarning } from '@/features/cart/addresses/selectors';
import {
  selectCartRegistrantName,
  selectIsShippingToRegistrant,
} from '@/features/cart/registry/selectors';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { CheckoutAddressOptions } from '../addresses/CheckoutAddressOptions';
import { CheckoutAddressFormScreenType } from '../addresses/formTypes';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutBlockStyles } from '../blocks/CheckoutBlockStyles';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';
import { CheckoutSectionError } from '../blocks/CheckoutSectionError';
import { useHasSectionError } from '../blocks/useHasSectionError';
import { CheckoutGiftMessageBlock } from '../gift-message/CheckoutGiftMessageBlock';
import { useCheckout } from '../page/CheckoutContext';
import { CheckoutShippingMethodBlock } from '../shipping-methods/CheckoutShippingMethodBlock';
import { CheckoutShippingBlockAddress } from './CheckoutShippingBlockAddress';
import { POBoxWarning } from './POBoxWarning';
import { RegistryShippingDisplay } from './RegistryShippingDisplay';
import { RegistryShippingToggle } from './RegistryShippingToggle';
import { selectHideCheckoutShippingBlock } from './selectors';

/**
 * The requirement types that put an error heading on this block. The list that keeps the block
 * from being hidden, in ./selectors, is a different one: 'invalid.shippingPhone' counts here but
 * not there.
 */
const REQUIREMENTS = [
  'ShippingAddressRequired',
  'InvalidShippingAddress',
  'missing.shipping',
  'invalid.foreverChemicalShipment',
  'invalid.dropShipToPoBox',
  'invalid.shippingPhone',
  'invalid.registryShipping',
];

/** The shipping address, the shipping method and the gift message. */
export function CheckoutShippingBlock() {
  const navigation = useNavigation();
  const { isChoosingShippingAddress, setIsChoosingShippingAddress } = useCheckout();
  const hasError = useHasSectionError(REQUIREMENTS);
  const isHidden = useAppSelector(selectHideCheckoutShippingBlock);
  const hasPOBoxWarning = useAppSelector(selectShowPOBoxWarning);
  const isToRegistrant = useAppSelector(selectIsShippingToRegistrant);
  const registrantName = useAppSelector(selectCartRegistrantName);
  const mayOnlyUseSaved = useAppSelector(selectMayOnlyShipToSavedAddresses);
  const hasSavedAddress = useAppSelector(selectHasSavedAddress);
  // Has to come after the last hook, since React needs the same hooks on each render, hidden or
  // not.
  if (isHidden) return null;

  // With a saved address the sheet opens, whether or not new addresses are allowed. Without one
  // the form opens, unless only saved addresses may be used, and then a press does nothing.
  // isWithoutChoice below is true in exactly that last case.
  function choose() {
    if (hasSavedAddress) setIsChoosingShippingAddress(true);
    else if (!mayOnlyUseSaved) {
      navigation.navigate(CheckoutStackScreens.CUSTOMER_SHIPPING_ADDRESS_FORM);
    }
  }
  // While the order goes to the registrant, only a name is shown and there is nothing to press in
  // its place. The toggle further down, when offered, leads back to the shopper's own address.
  return (
    <CheckoutBlock>
      {hasError && <CheckoutSectionError title="Ship To" />}
      <CheckoutBlockTitle title="Ship To*" />
      {hasPOBoxWarning && <POBoxWarning />}
      {isToRegistrant ? (
        <View style={CheckoutBlockStyles.content}>
          <RegistryShippingDisplay registrantName={registrantName} />
        </View>
      ) : (
        <CheckoutShippingBlockAddress
          isRestricted={mayOnlyUseSaved}
          isWithoutChoice={mayOnlyUseSaved && !hasSavedAddress}
          onPress={choose}
        />
      )}
      <RegistryShippingToggle />
      <CheckoutShippingMethodBlock />
      <CheckoutGiftMessageBlock isShippingToRegistrant={isToRegistrant} />
      {isChoosingShippingAddress && (
        <BottomSheet
          onClose={() => setIsChoosingShippingAddress(false)}
          renderComponent={(close) => (
            <CheckoutAddressOptions
              requestClose={close}
              restrictEmployeeAddNewAddress={mayOnlyUseSaved}
              type={CheckoutAddressFormScreenType.SHIPPING}
            />
          )}
          title="Ship to"
        />
      )}
    </CheckoutBlock>
  );
}
