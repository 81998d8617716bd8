/*
 * Tells the shopper that the app timed out. Closing the alert clears the connection error in the
 * store, and selectAlertType then moves on to the next alert that is due, so no open or closed
 * state is kept here.
 */
import { clearConnectionError } from '@/core/errors/slice';
import { useAppDispatch } from '@/core/store/hooks';
import { AlertModal } from '@/ui/sheets/AlertModal';
import { AlertModalBody } from '@/ui/sheets/AlertModalBody';
import { AlertModalFooter } from '@/ui/sheets/AlertModalFooter';

export function ConnectionErrorModal() {
  const dispatch = useAppDispatch();
  return (
    <AlertModal
      title="Timeout"
      onClose={() => dispatch(clearConnectionError())}
      renderBody={() => (
        <AlertModalBody
          body="Please try again later"
          subtitle="The application timed out due to poor connection"
          title="Timeout"
        />
      )}
      renderFooter={(close) => (
        <AlertModalFooter primaryButtonOnPress={close} primaryButtonTitle="Close" />
      )}
    />
  );
}
