import { memo, type Ref } from 'react';
import { FlatList, InteractionManager, ScrollView, type ScrollViewProps } from 'react-native';
import type { FastListProps } from './FastList';

export type { FastListHandle, FastListProps } from './FastList';

// Lists draw on in the browser's idle time, which it has none of while the shopper scrolls. With a
// deadline, given in milliseconds, they do so between other work.
InteractionManager.setDeadline(16);

type RowProps = Parameters<FastListProps<unknown>['renderItem']>[0] & {
  renderItem: FastListProps<unknown>['renderItem'];
};

/** The list asks for all of its rows whenever one more comes into sight. Only a new one is drawn. */
const Row = memo(({ renderItem, item, index }: RowProps) => renderItem({ item, index }));

/** React Native's own list also draws rows where nothing has a size, as in unit tests. */
export function FastList<Item>({ ref, renderItem, ...list }: FastListProps<Item>) {
  return (
    <FlatList<Item>
      {...list}
      // A frame has no time for the ten rows that it would draw at once.
      maxToRenderPerBatch={3}
      ref={ref as Ref<FlatList<Item>>}
      renderItem={({ item, index }) => (
        <Row index={index} item={item} renderItem={renderItem as RowProps['renderItem']} />
      )}
      renderScrollComponent={scrollWhileShown}
    />
  );
}

/**
 * The end of a scroll is told a moment late. When the page has been left by then, it has no size and
 * stands at its top: the list would draw its first rows and be blank for who comes back.
 */
export const scrollWhileShown = ({ onScroll, ...scroll }: ScrollViewProps) => (
  <ScrollView
    {...scroll}
    onScroll={(event) => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    }}
  />
);
