import { useAppDispatch, useParametricSelector } from '@/core/store/hooks';
import { ErrorBox } from '@/ui/controls/ErrorBox';
import { getContent, type getContentPage } from '../documents/operations';
import { selectHasContentFailed } from '../documents/selectors';

interface ContentDidNotLoadProps {
  contentId: string;
  /** The operation that loads the content. Pages need `getContentPage`. */
  load?: typeof getContent | typeof getContentPage;
}

/** Shown if loading the content failed. Lets the shopper try again. */
export function ContentDidNotLoad({ contentId, load = getContent }: ContentDidNotLoadProps) {
  const dispatch = useAppDispatch();
  const hasFailed = useParametricSelector(selectHasContentFailed, contentId);
  if (!hasFailed) return null;
  return (
    <ErrorBox
      message="This page didn’t load."
      onPress={() => dispatch(load({ payload: contentId }))}
    />
  );
}
