import { useAppDispatch } from '@/core/store/hooks';
import { AlertModal } from '@/ui/sheets/AlertModal';
import { StoreReviewAlertBody } from './StoreReviewAlertBody';
import { closeReviewPrompt } from './slice';

/** Asks how the shopper likes the app. `callback` is called after a thumbs-down. */
export function StoreReviewAlertModal({ callback }: { callback?: () => void }) {
  const dispatch = useAppDispatch();
  const close = () => {
    dispatch(closeReviewPrompt());
  };
  return (
    <AlertModal
      title="How's the app?"
      onClose={close}
      renderBody={() => <StoreReviewAlertBody onClose={close} onThumbsDown={callback} />}
      renderFooter={() => null}
    />
  );
}
