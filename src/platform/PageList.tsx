import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useFloatingButton } from './floatingButton';
import { scrollList } from './SteadyScroll';

export type PageListProps<Item> = FlatListProps<Item> & { ref?: Ref<FlatList<Item>> };

/** What is above the shopper may still grow, as when a picture comes; what is read stays in place. */
const STEADY = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

/** A page of things that differ in kind and height. For many of one kind there is `FastList`. */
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
