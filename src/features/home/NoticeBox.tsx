import { selectShowNoticeBox } from '@/core/messages/notice';
import { selectNotice } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';

/** A notice from remote config. It is shown here after the shopper has closed it as an alert. */
export function NoticeBox() {
  const notice = useAppSelector(selectNotice);
  return useAppSelector(selectShowNoticeBox) ? <ErrorBox message={notice} /> : null;
}
