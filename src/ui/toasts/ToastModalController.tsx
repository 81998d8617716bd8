import { useAppSelector } from '@/core/store/hooks';
import { selectToast } from '@/core/toasts/slice';
import { Toast } from './Toast';

/** Shows the first toast of the queue over whatever screen is open. */
export function ToastModalController() {
  const toast = useAppSelector(selectToast);
  if (!toast) return null;
  const { message, icon, actionLabel, actionCallback, backgroundColor } = toast;
  return (
    <Toast
      actionCallback={actionCallback}
      actionLabel={actionLabel}
      backgroundColor={backgroundColor}
      icon={icon}
      message={message}
    />
  );
}
