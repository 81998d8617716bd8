import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { useFloatingButton } from './floatingButton';
import { refreshWith } from './refreshWith';
import { scrollList } from './SteadyScroll';

export type FastListHandle = {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
};

export type FastListProps<Item> = Pick<
  FlashListProps<Item>,
  | 'contentContainerStyle'
  | 'data'
  | 'extraData'
  | 'horizontal'
  | 'initialScrollIndex'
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
  /** Phones reuse the views of rows for other items, so a row with its own state needs a `key`. */
  renderItem: (row: { item: Item; index: number }) => React.ReactElement | null;
  /** The approximate height of a row, with which browsers can scroll straight to any row. */
  heightOf?: (item: Item) => number;
  onRefresh?: () => void;
  ref?: Ref<FastListHandle>;
};

const NOT_FOLLOWING = { disabled: true };

/** A long list that renders only the rows near the visible part. */
export function FastList<Item>({ ref, heightOf: _, onRefresh, ...list }: FastListProps<Item>) {
  return (
    <FlashList<Item>
      {...list}
      {...useFloatingButton(list)}
      // Otherwise, the list would follow its first row when that row moves, and hide the new ones above.
      maintainVisibleContentPosition={NOT_FOLLOWING}
      onRefresh={onRefresh && refreshWith(onRefresh)}
      renderScrollComponent={scrollList}
      ref={ref as Ref<FlashListRef<Item>>}
    />
  );
}
