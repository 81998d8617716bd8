import { View } from 'react-native';
import { useParametricSelector, useSelectorFactory } from '@/core/store/hooks';
import { useKeptRoom } from '@/ui/screens/useKeptRoom';
import { createSelectContentModule, selectIsPendingContent } from '../documents/selectors';
import { Content } from './Content';

interface BannerProps {
  /** One of `ContentKeys`. */
  contentId: string;
  /** Its usual height. */
  height: number;
}

/**
 * A document above the rows of a page. Its space is kept free until it appears, so that it doesn't
 * push the rows away from the shopper's finger. A smaller document leaves the rest of it empty.
 */
export function Banner({ contentId, height }: BannerProps) {
  const isPending = useParametricSelector(selectIsPendingContent, contentId);
  const module = useSelectorFactory(createSelectContentModule, contentId);
  const isExpected = isPending || module !== undefined;
  const { room, measure } = useKeptRoom(isExpected);
  return (
    <View
      onLayout={isExpected ? measure : undefined}
      style={{ minHeight: isExpected ? height : room }}
    >
      <Content contentId={contentId} showLoading={false} />
    </View>
  );
}
