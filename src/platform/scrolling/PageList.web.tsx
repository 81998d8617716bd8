import { FlatList } from 'react-native';
import { useFloatingButton } from './floatingButton';
import type { PageListProps } from './PageList';
import { scrollList } from './SteadyScroll';

/** Browsers keep the visible items in place themselves. */
export const PageList = <Item,>(list: PageListProps<Item>) => (
  <FlatList<Item>
    initialNumToRender={4}
    maxToRenderPerBatch={1}
    renderScrollComponent={scrollList}
    {...list}
    {...useFloatingButton(list)}
  />
);
