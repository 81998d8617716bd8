import { FlatList } from 'react-native';
import { scrollWhileShown } from './FastList.web';
import { useFloatingButton } from './floatingButton';
import type { PageListProps } from './PageList';

/** As on the phone. A browser keeps what is read in place by itself. */
export const PageList = <Item,>(list: PageListProps<Item>) => (
  <FlatList<Item>
    initialNumToRender={4}
    maxToRenderPerBatch={1}
    renderScrollComponent={scrollWhileShown}
    {...list}
    {...useFloatingButton(list)}
  />
);
