import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { getContentPage } from '../documents/operations';
import { selectHasContentFailed, selectIsPendingContent } from '../documents/selectors';

interface ContentPageStatusProps {
  pageKey: string;
  /** The page has been loaded and is about to be shown. */
  isComing: boolean;
}

/** Stands where a page belongs until it has come, and asks for it again when it didn't. */
export function ContentPageStatus({ pageKey, isComing }: ContentPageStatusProps) {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingContent, pageKey);
  const hasFailed = useParametricSelector(selectHasContentFailed, pageKey);
  if (isPending || isComing) return <FullScreenActivityIndicator />;
  if (!hasFailed) return null;
  return (
    <ErrorBox
      actionTitle="Try Again"
      message="This page didn’t load."
      onPress={() => dispatch(getContentPage({ payload: pageKey }))}
    />
  );
}
