import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCartApiErrorMessage } from '@/features/cart/selectors';
import { clearCartError, resetErrorActionType } from '@/features/cart/slice';
import { AlertModal } from '@/ui/sheets/AlertModal';
import { AlertModalBody } from '@/ui/sheets/AlertModalBody';
import { AlertModalFooter } from '@/ui/sheets/AlertModalFooter';

export function AddToCartErrorAlertModal() {
  const dispatch = useAppDispatch();
  const reason = useAppSelector(selectCartApiErrorMessage);

  function forgetError() {
    dispatch(resetErrorActionType());
    dispatch(clearCartError());
  }
  return (
    <AlertModal
      title="Error adding to cart"
      onClose={forgetError}
      renderBody={() => (
        <AlertModalBody
          body="Please change your selections."
          subtitle={reason || 'Something went wrong when\nadding to cart'}
          title="Error adding to cart"
        />
      )}
      renderFooter={(close) => (
        <AlertModalFooter primaryButtonOnPress={close} primaryButtonTitle="Close" />
      )}
    />
  );
}
