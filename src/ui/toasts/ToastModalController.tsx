import { useAppSelector } from '@/core/store/hooks';
import { selectToast } from '@/core/toasts/slice';
import { Toast } from './Toast';

/** Shows the first toast of the queue over whatever screen is open. */
export function ToastModalController() {
  const toast = useAppSelector(selectToast);
  return toast && <Toast {...toast} />;
}
