import { FlatList } from 'react-native';
import { scrollWhileShown } from './FastList.web';
import { useFloatingButton } from './floatingButton';
import type { PageListProps } from './PageList';

/** Browsers keep the visible items in place themselves. */
export const PageList = <Item,>(list: PageListProps<Item>) => (
  <FlatList<Item>
    initialNumToRender={4}
    maxToRenderPerBatch={1}
    renderScrollComponent={scrollWhileShown}
    {...list}
    {...useFloatingButton(list)}
  />
);
