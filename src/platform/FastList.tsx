import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { useFloatingButton } from './floatingButton';
import { scrollList } from './SteadyScroll';

export type FastListHandle = {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
  scrollToIndex(to: { index: number; animated?: boolean }): void;
};

export type FastListProps<Item> = Pick<
  FlashListProps<Item>,
  | 'contentContainerStyle'
  | 'data'
  | 'extraData'
  | 'horizontal'
  | 'keyboardShouldPersistTaps'
  | 'keyExtractor'
  | 'ListEmptyComponent'
  | 'ListFooterComponent'
  | 'ListHeaderComponent'
  | 'numColumns'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onScroll'
  | 'refreshing'
  | 'scrollEventThrottle'
  | 'showsHorizontalScrollIndicator'
  | 'showsVerticalScrollIndicator'
  | 'testID'
> & {
  /** A phone uses its rows again for other items: one with a state of its own needs a `key`. */
  renderItem: (row: { item: Item; index: number }) => React.ReactElement | null;
  /** How high a row is, roughly: a browser's list that is told can be flung to its end at once. */
  heightOf?: (item: Item) => number;
  onRefresh?: () => void;
  ref?: Ref<FastListHandle>;
};

/** A long list that draws only the rows before the shopper's eyes. */
export function FastList<Item>({ ref, heightOf: _, ...list }: FastListProps<Item>) {
  return (
    <FlashList<Item>
      {...list}
      {...useFloatingButton(list)}
      renderScrollComponent={scrollList}
      ref={ref as Ref<FlashListRef<Item>>}
    />
  );
}
