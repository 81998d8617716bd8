import { selectWalletNotice } from '@/core/remote-config/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';

/** What the retailer has to say to everyone who opens the wallet. */
export const WalletNoticeBox = () => <ErrorBox message={useAppSelector(selectWalletNotice)} />;
