import { FlatList, type FlatListProps } from 'react-native';
import { scrollWhileShown } from './FastList.web';

/** As on the phone. A browser keeps what is read in place by itself. */
export const PageList = <Item,>(list: FlatListProps<Item>) => (
  <FlatList<Item>
    initialNumToRender={4}
    maxToRenderPerBatch={1}
    renderScrollComponent={scrollWhileShown}
    {...list}
  />
);
