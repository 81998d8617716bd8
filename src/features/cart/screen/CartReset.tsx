/*
 * Shows an error box whose button asks for confirmation before the cart is deleted. Nothing is
 * drawn, and so nothing can be reset, until the selector says so.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { confirm } from '@/ui/sheets/confirm';
import { resetCartEvent } from '../events';
import { deleteCart } from '../operations';
import { selectRawCartErrorMessage, selectShowCartReset } from '../selectors';

/** Offers to start with an empty cart after repeated errors. */
export function CartReset() {
  const dispatch = useAppDispatch();
  const isShown = useAppSelector(selectShowCartReset);
  const lastError = useAppSelector(selectRawCartErrorMessage);
  if (!isShown) return null;

  function reset() {
    // Logs the error as it was when the box was last drawn, before the deletion can change it.
    resetCartEvent(lastError ?? 'undefined');
    dispatch(deleteCart());
  }
  return (
    <ErrorBox
      actionTitle="Reset Cart"
      message="Something appears to be wrong with your cart"
      onPress={() =>
        confirm('Please Confirm', 'Are you sure you want to reset your cart', 'Reset', reset)
      }
    />
  );
}
