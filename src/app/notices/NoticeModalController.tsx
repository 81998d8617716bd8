import { selectShowNotice } from '@/core/messages/notice';
import { useAppSelector } from '@/core/store/hooks';
import { NoticeModal } from './NoticeModal';

/** Shows a new notice from the retailer over the current screen, even during an alert. */
export function NoticeModalController() {
  return useAppSelector(selectShowNotice) ? <NoticeModal /> : null;
}
