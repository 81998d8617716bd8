import { selectCanPreviewMobileContent } from '@/api/account/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { AdminToolsButton } from './AdminToolsButton';

/** Only shown to users who check content before it is published. */
export const AdminToolsButtonContainer = () =>
  useAppSelector(selectCanPreviewMobileContent) && <AdminToolsButton />;
