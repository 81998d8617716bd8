import { selectShowNotice } from '@/core/notices/notice';
import { useAppSelector } from '@/core/store/hooks';
import { NoticeModal } from './NoticeModal';

/** Shows a new notice of the retailer over every screen, beside any alert. */
export function NoticeModalController() {
  return useAppSelector(selectShowNotice) ? <NoticeModal /> : null;
}
