import { useParametricSelector } from '@/core/store/hooks';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { getContentPage } from '../documents/operations';
import { selectIsPendingContent } from '../documents/selectors';
import { ContentDidNotLoad } from './ContentDidNotLoad';

interface ContentPageStatusProps {
  pageKey: string;
  /** The page has loaded but isn't shown yet. */
  isComing: boolean;
}

/** Shown instead of a page that is loading or failed to load. */
export function ContentPageStatus({ pageKey, isComing }: ContentPageStatusProps) {
  const isPending = useParametricSelector(selectIsPendingContent, pageKey);
  if (isPending || isComing) return <FullScreenActivityIndicator />;
  return <ContentDidNotLoad contentId={pageKey} load={getContentPage} />;
}
