import { ExternalLinks } from '@/core/config/externalLinks';
import { Share } from '@/platform/share';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

/** In milliseconds, until the previous sheet has closed. */
export const SHEET_CLOSING = 100;

/** Returns a function that shares the link to a list with another app. */
export function useSavedListShare(savedListId: string): () => void {
  const whileOpen = useWhileOpen();
  const share = () =>
    // It isn't an error if the shopper cancels.
    Share.text(ExternalLinks.savedListShare + encodeURIComponent(savedListId)).catch(() => {});
  return () => setTimeout(whileOpen(share), SHEET_CLOSING);
}
