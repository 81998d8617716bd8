import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SavedListNotice } from './SavedListNotice';

/** Shown if the lists failed to load. */
export const SavedListErrorView = ({ onRetry }: { onRetry: () => void }) => (
  <SavedListNotice text="There was an issue getting your saved items" title="ERROR">
    <GlobalButton onPress={onRetry} title="Try Again?" />
  </SavedListNotice>
);
