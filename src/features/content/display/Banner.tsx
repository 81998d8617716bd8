import { useState } from 'react';
import { View } from 'react-native';
import { useParametricSelector, useSelectorFactory } from '@/core/store/hooks';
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
 * push the rows away from the shopper's finger.
 */
export function Banner({ contentId, height }: BannerProps) {
  const isPending = useParametricSelector(selectIsPendingContent, contentId);
  const module = useSelectorFactory(createSelectContentModule, contentId);
  // A document with a picture has no height until the size of the picture is known.
  const [isVisible, setIsVisible] = useState(false);
  const isComing = !isVisible && (isPending || module !== undefined);
  return (
    <View style={isComing && { minHeight: height }}>
      <View onLayout={({ nativeEvent }) => setIsVisible(nativeEvent.layout.height > 0)}>
        <Content contentId={contentId} showLoading={false} />
      </View>
    </View>
  );
}
