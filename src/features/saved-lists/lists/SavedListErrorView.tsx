import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { SavedListNotice } from './SavedListNotice';

interface SavedListErrorViewProps {
  /** Why it failed. */
  reason: string;
  onRetry: () => void;
}

/** What was saved could not be loaded. */
export const SavedListErrorView = ({ reason, onRetry }: SavedListErrorViewProps) => (
  <SavedListNotice
    text={`There was an issue getting your saved items\n${reason}`.trim()}
    title="ERROR"
  >
    <GlobalButton onPress={onRetry} title="Try Again?" />
  </SavedListNotice>
);
