import { memo, type Ref } from 'react';
import { FlatList, InteractionManager, type ScrollViewProps } from 'react-native';
import type { FastListProps } from './FastList';
import { useFloatingButton } from './floatingButton';
import { scrollList } from './SteadyScroll';

export type { FastListHandle, FastListProps } from './FastList';

// Lists draw on in the browser's idle time, which it has none of while the shopper scrolls. With a
// deadline, given in milliseconds, they do so between other work.
InteractionManager.setDeadline(16);

type RowProps = Parameters<FastListProps<unknown>['renderItem']>[0] & {
  renderItem: FastListProps<unknown>['renderItem'];
};

/** The list asks for all of its rows whenever one more comes into sight. Only a new one is drawn. */
const Row = memo(({ renderItem, item, index }: RowProps) => renderItem({ item, index }));

/** Where each row begins, and where the last one ends. */
function edgesOf<Item>(rows: readonly Item[], heightOf: (item: Item) => number): number[] {
  let end = 0;
  return [
    0,
    ...rows.map((row) => {
      end += heightOf(row);
      return end;
    }),
  ];
}

/** React Native's own list also draws rows where nothing has a size, as in unit tests. */
export function FastList<Item>({ ref, renderItem, heightOf, ...list }: FastListProps<Item>) {
  const edges = heightOf && edgesOf(list.data ?? [], heightOf);
  const layoutOf = (_: unknown, index: number) => {
    const [offset = 0, end = offset] = edges?.slice(index, index + 2) ?? [];
    return { index, offset, length: end - offset };
  };
  return (
    <FlatList<Item>
      {...list}
      {...useFloatingButton(list)}
      getItemLayout={edges && layoutOf}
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
export const scrollWhileShown = ({ onScroll, ...scroll }: ScrollViewProps) =>
  scrollList({
    ...scroll,
    onScroll: (event) => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event);
    },
  });
