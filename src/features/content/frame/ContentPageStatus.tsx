import { useParametricSelector } from '@/core/store/hooks';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { getContentPage } from '../documents/operations';
import { selectIsPendingContent } from '../documents/selectors';
import { ContentDidNotLoad } from './ContentDidNotLoad';

interface ContentPageStatusProps {
  pageKey: string;
  /** The page has been loaded and is about to be shown. */
  isComing: boolean;
}

/** Stands where a page belongs until it has come, and asks for it again when it didn't. */
export function ContentPageStatus({ pageKey, isComing }: ContentPageStatusProps) {
  const isPending = useParametricSelector(selectIsPendingContent, pageKey);
  if (isPending || isComing) return <FullScreenActivityIndicator />;
  return <ContentDidNotLoad contentId={pageKey} load={getContentPage} />;
}
