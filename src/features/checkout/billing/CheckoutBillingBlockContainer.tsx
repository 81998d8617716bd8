/*
 * Draws the billing part of the checkout page: a title, then either the cart's address or a prompt
 * to add one. Both lead to the same choose function, and the sheet that it may open is drawn
 * inside the block.
 */
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { selectBillingAddressDisplayText } from '@/features/cart/addresses/selectors';
import { CheckoutAddressBlockEmpty } from '../addresses/CheckoutAddressBlockEmpty';
import { CheckoutBlock } from '../blocks/CheckoutBlock';
import { CheckoutBlockTitle } from '../blocks/CheckoutBlockTitle';
import { CheckoutSectionError } from '../blocks/CheckoutSectionError';
import { useHasSectionError } from '../blocks/useHasSectionError';
import { CheckoutBillingBlockAddress } from './CheckoutBillingBlockAddress';
import { useBillingAddressChoice } from './useBillingAddressChoice';

/**
 * useHasSectionError looks for these exact strings among the causes that keep the cart from
 * checkout. A cause that isn't listed here shows no error bar on this block.
 */
const REQUIREMENTS = ['InvalidBillingAddress', 'BillingAddressRequired', 'missing.billing'];

/** The block with the billing address. */
export function CheckoutBillingBlockContainer() {
  const address = useAppSelector(selectBillingAddressDisplayText);
  // The argument makes an address form opened from here return to the checkout page.
  const { choose, isPending, sheet } = useBillingAddressChoice(CheckoutStackScreens.CHECKOUT);
  return (
    <CheckoutBlock>
      {useHasSectionError(REQUIREMENTS) && <CheckoutSectionError title="Billing" />}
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
      {sheet}
    </CheckoutBlock>
  );
}
