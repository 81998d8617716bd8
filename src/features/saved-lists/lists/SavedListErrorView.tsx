/*
 * Joins the shared notice with a retry button, and exports its text so that the screen can give
 * `Loaded` the same words.
 */
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SavedListNotice } from './SavedListNotice';

export const SAVED_LISTS_FAILURE = 'There was an issue getting your saved items';

/** Shown if the lists failed to load. */
export const SavedListErrorView = ({ onRetry }: { onRetry: () => void }) => (
  <SavedListNotice text={SAVED_LISTS_FAILURE} title="ERROR">
    <GlobalButton onPress={onRetry} title="Try Again?" />
  </SavedListNotice>
);
