/*
 * Shows the notice from the remote config in an alert with a single button. The button only calls
 * the `close` it gets from the modal; the dismissal is dispatched in `onClose`, with the text that
 * was shown.
 */
import { dismissNotice } from '@/core/messages/notice';
import { selectNotice } from '@/core/remote-config/selectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AlertModal } from '@/ui/sheets/AlertModal';
import { AlertModalBody } from '@/ui/sheets/AlertModalBody';
import { AlertModalFooter } from '@/ui/sheets/AlertModalFooter';

export function NoticeModal() {
  const dispatch = useAppDispatch();
  const notice = useAppSelector(selectNotice);
  return (
    <AlertModal
      title="Notice"
      onClose={() => dispatch(dismissNotice(notice))}
      renderBody={() => <AlertModalBody body={notice} title="Notice" />}
      renderFooter={(close) => (
        <AlertModalFooter primaryButtonOnPress={close} primaryButtonTitle="Close" />
      )}
    />
  );
}
