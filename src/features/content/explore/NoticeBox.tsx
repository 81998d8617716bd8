import { selectShowNoticeBox } from '@/core/notices/notice';
import { selectNotice } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';

/** The retailer's notice, once the shopper has closed it as a message. */
export function NoticeBox() {
  const notice = useAppSelector(selectNotice);
  return useAppSelector(selectShowNoticeBox) ? <ErrorBox message={notice} /> : null;
}
