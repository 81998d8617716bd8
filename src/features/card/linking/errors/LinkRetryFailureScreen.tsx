import { ContentKeys } from '@/features/content/documents/contentKeys';
import { useContent } from '@/features/content/frame/useContent';
import { LinkMatchErrorScreen } from './LinkMatchErrorScreen';

interface LinkRetryFailureScreenProps {
  handleOnPressTryAgain: () => void;
  handleOnPressCustomerSupport: () => void;
}

/** The card couldn't be taken away from the other account either. */
export function LinkRetryFailureScreen(actions: LinkRetryFailureScreenProps) {
  const contentId = ContentKeys.WALLET_LINK_RETRY_FAILURE;
  const { isPending } = useContent(contentId);
  return <LinkMatchErrorScreen {...actions} contentId={contentId} isPending={isPending} />;
}
