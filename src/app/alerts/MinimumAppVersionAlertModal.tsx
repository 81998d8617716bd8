/*
 * Asks the shopper to install a newer version of the app. The footer button opens the store page
 * and leaves the alert up.
 */
import { openAppInStore } from '@/core/links/openAppInStore';
import { isIOS } from '@/platform/os';
import { AlertModal } from '@/ui/sheets/AlertModal';
import { AlertModalBody } from '@/ui/sheets/AlertModalBody';
import { AlertModalFooter } from '@/ui/sheets/AlertModalFooter';

/** Can't be closed until the app is updated. Only the back key hides it, until the next start. */
export function MinimumAppVersionAlertModal({ onHide }: { onHide: () => void }) {
  // The footer ignores the close function that AlertModal offers to renderFooter, unlike
  // ConnectionErrorModal. So onHide can run only through the modal's own onClose.
  return (
    <AlertModal
      title="Get the Update"
      onClose={onHide}
      renderBody={() => (
        <AlertModalBody
          body="We've update the app with great new features. Update the Quorvel app and check them out!"
          subtitle={'This version of the\nQuorvel App is out of date'}
          title="Get the Update"
        />
      )}
      renderFooter={() => (
        <AlertModalFooter
          primaryButtonOnPress={openAppInStore}
          primaryButtonTitle={isIOS() ? 'App Store' : 'Google Play Store'}
        />
      )}
    />
  );
}
