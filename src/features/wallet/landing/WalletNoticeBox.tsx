import { selectWalletNotice } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';

/** A notice from remote config. */
export const WalletNoticeBox = () => <ErrorBox message={useAppSelector(selectWalletNotice)} />;
