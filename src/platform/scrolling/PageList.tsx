import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useFloatingButton } from './floatingButton';
import { scrollList } from './SteadyScroll';

export type PageListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/** Keeps the visible items in place when something above them grows, such as a loading image. */
const STEADY = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

/** A page of items of different kinds and heights. For many items of one kind, use `FastList`. */
export const PageList = <Item,>(list: PageListProps<Item>) => (
  <FlatList<Item>
    initialNumToRender={4}
    maintainVisibleContentPosition={STEADY}
    maxToRenderPerBatch={1}
    renderScrollComponent={scrollList}
    {...list}
    {...useFloatingButton(list)}
  />
);
