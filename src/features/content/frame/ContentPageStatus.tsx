import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { FullScreenActivityIndicator } from '@/ui/loaders/FullScreenActivityIndicator';
import { getContentPage } from '../documents/operations';
import { selectHasContentFailed, selectIsPendingContent } from '../documents/selectors';

/** Stands where a page belongs until it has come, and asks for it again when it didn't. */
export function ContentPageStatus({ pageKey }: { pageKey: string }) {
  const dispatch = useAppDispatch();
  const isPending = useParametricSelector(selectIsPendingContent, pageKey);
  const hasFailed = useParametricSelector(selectHasContentFailed, pageKey);
  if (isPending) return <FullScreenActivityIndicator />;
  if (!hasFailed) return null;
  return (
    <ErrorBox
      actionTitle="Try Again"
      message="This page didn’t load."
      onPress={() => dispatch(getContentPage({ payload: pageKey }))}
    />
  );
}
