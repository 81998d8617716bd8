import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectAddressIds } from '@/features/account/addresses/selectors';
import { selectBillingAddressDisplayText } from '@/features/cart/addresses/selectors';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { useSheet } from '@/ui/sheets/useSheet';
import { CheckoutAddressBlockEmpty } from '../addresses/CheckoutAddressBlockEmpty';
import { CheckoutAddressOptions } from '../addresses/CheckoutAddressOptions';
import { CheckoutAddressFormScreenType } from '../addresses/formTypes';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';
import { CheckoutSectionError } from '../blocks/CheckoutSectionError';
import { useHasSectionError } from '../blocks/useHasSectionError';
import { CheckoutBillingBlockAddress } from './CheckoutBillingBlockAddress';

const REQUIREMENTS = ['InvalidBillingAddress', 'BillingAddressRequired', 'missing.billing'];

/** The address of whoever pays. */
export function CheckoutBillingBlockContainer() {
  const navigation = useNavigation();
  const { showSheet, openSheet, closeSheet } = useSheet();
  const hasError = useHasSectionError(REQUIREMENTS);
  const address = useAppSelector(selectBillingAddressDisplayText);
  const hasSavedAddress = useAppSelector((state) => selectAddressIds(state).length > 0);
  const isPending = useAppSelector((state) =>
    selectIsPendingAction(state, 'updateCartBillingAddress', 'addCartBillingAddress'),
  );

  function choose() {
    if (hasSavedAddress) openSheet();
    else navigation.navigate(CheckoutStackScreens.CUSTOMER_BILLING_ADDRESS_FORM);
  }
  return (
    <CheckoutBlock>
      {hasError && <CheckoutSectionError />}
      <CheckoutBlockTitle title="Billing*" />
      {address ? (
        <CheckoutBillingBlockAddress address={address} isPending={isPending} onPress={choose} />
      ) : (
        <CheckoutAddressBlockEmpty
          isPending={isPending}
          onPress={choose}
          title="Add Billing Address"
        />
      )}
      {showSheet && (
        <BottomSheet
          hasCloseIcon
          onClose={closeSheet}
          renderComponent={(close) => (
            <CheckoutAddressOptions
              requestClose={close}
              returnScreen={CheckoutStackScreens.CHECKOUT}
              type={CheckoutAddressFormScreenType.BILLING}
            />
          )}
          title="Billing Address"
        />
      )}
    </CheckoutBlock>
  );
}
