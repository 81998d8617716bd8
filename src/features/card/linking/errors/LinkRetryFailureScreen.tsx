/*
 * Reuses `LinkMatchErrorScreen` with another text and looks up that text's loading state itself,
 * so the parent passes only the two actions.
 */
import { useContent } from '@/features/content/display/useContent';
import { ContentKeys } from '@/features/content/documents/contentKeys';
import { LinkMatchErrorScreen } from './LinkMatchErrorScreen';

interface LinkRetryFailureScreenProps {
  handleOnPressTryAgain: () => void;
  handleOnPressCustomerSupport: () => void;
}

/** Shown if the card couldn't be removed from the other account. */
export function LinkRetryFailureScreen(actions: LinkRetryFailureScreenProps) {
  // Shared by the hook and the page, so that the button waits for the text that is shown.
  const contentId = ContentKeys.WALLET_LINK_RETRY_FAILURE;
  const { isPending } = useContent(contentId);
  return <LinkMatchErrorScreen {...actions} contentId={contentId} isPending={isPending} />;
}
