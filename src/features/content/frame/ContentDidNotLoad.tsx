import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { getContent, type getContentPage } from '../documents/operations';
import { selectHasContentFailed } from '../documents/selectors';

interface ContentDidNotLoadProps {
  contentId: string;
  /** Loads it; a page has an operation of its own. */
  load?: typeof getContent | typeof getContentPage;
}

/** Stands in for what the shopper wanted to read, once loading it has failed, and tries again. */
export function ContentDidNotLoad({ contentId, load = getContent }: ContentDidNotLoadProps) {
  const dispatch = useAppDispatch();
  const hasFailed = useParametricSelector(selectHasContentFailed, contentId);
  if (!hasFailed) return null;
  return (
    <ErrorBox
      actionTitle="Try Again"
      message="This page didn’t load."
      onPress={() => dispatch(load({ payload: contentId }))}
    />
  );
}
