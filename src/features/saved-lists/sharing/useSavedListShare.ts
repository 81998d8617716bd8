import { ExternalLinks } from '@/core/config/externalLinks';
import { Share } from '@/platform/share';
import { useWhileOpen } from '@/ui/screens/useWhileOpen';

/** Milliseconds until the sheet that led here is gone. */
export const SHEET_CLOSING = 100;

/** Hands the link to a list's web page to another app. */
export function useSavedListShare(savedListId: string): () => void {
  const whileOpen = useWhileOpen();
  const share = () =>
    // Whether the shopper goes through with it is their own affair.
    Share.text(ExternalLinks.savedListShare + encodeURIComponent(savedListId)).catch(() => {});
  return () => setTimeout(whileOpen(share), SHEET_CLOSING);
}
