import { AlertModal } from '@/ui/sheets/AlertModal';
import { AlertModalBody } from '@/ui/sheets/AlertModalBody';
import { AlertModalFooter } from '@/ui/sheets/AlertModalFooter';

const WARNING =
  'Your last order may have gone through. If you order again, you may get and pay for everything twice. Please check your email or your orders first.';

interface OrderAgainQuestionProps {
  onClose: () => void;
  onOrderAgain: () => void;
}

/**
 * Asks whether to order again. Not a system alert, so the app can close it once the order is found.
 */
export const OrderAgainQuestion = ({ onClose, onOrderAgain }: OrderAgainQuestionProps) => (
  <AlertModal
    title="Order again?"
    onClose={onClose}
    renderBody={() => <AlertModalBody body={WARNING} title="Order again?" />}
    renderFooter={(close) => (
      <AlertModalFooter
        primaryButtonOnPress={onOrderAgain}
        primaryButtonTitle="Order Again"
        secondaryButtonOnPress={close}
        secondaryButtonTitle="Cancel"
      />
    )}
  />
);
