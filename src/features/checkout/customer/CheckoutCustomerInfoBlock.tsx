/*
 * Draws the checkout row for the email address, which opens the screen where it is edited. That
 * screen closes without waiting for its update, so this row is where the pending update becomes
 * visible; both refer to the same `updateCartEmailAddress` operation.
 */
import { useNavigation } from '@react-navigation/native';
import { CheckoutStackScreens } from '@/core/routes';
import { useAppSelector } from '@/core/store/hooks';
import { updateCartEmailAddress } from '@/features/cart/addresses/operations';
import { selectCartEmailAddress } from '@/features/cart/addresses/selectors';
import { selectIsPendingAction } from '@/features/cart/selectors';
import { useLoadingIndicatorDelay } from '@/ui/loaders/useLoadingIndicatorDelay';
import { CheckoutItemRow } from '../blocks/CheckoutItemRow';
import { useHasSectionError } from '../blocks/useHasSectionError';

/**
 * The row is marked as faulty when this requirement is among the section's errors.
 */
const REQUIREMENTS = ['CustomerEmailRequired'];

/** The email address for the order confirmation. */
export function CheckoutCustomerInfoBlock() {
  const navigation = useNavigation();
  const email = useAppSelector(selectCartEmailAddress);
  const isPending = useAppSelector((state) => selectIsPendingAction(state, updateCartEmailAddress));
  // Two hooks are called inside the props. They run on every render because nothing returns
  // earlier, and an early return above would break that.
  return (
    <CheckoutItemRow
      hasError={useHasSectionError(REQUIREMENTS)}
      isPending={useLoadingIndicatorDelay(isPending)}
      onPress={() => navigation.navigate(CheckoutStackScreens.EMAIL_ADDRESS)}
      text={email}
      title="Email Address*"
    />
  );
}
