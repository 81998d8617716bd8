import { memo, type Ref } from 'react';
import { FlatList, InteractionManager } from 'react-native';
import type { FastListProps } from './FastList';
import { useFloatingButton } from './floatingButton';
import { scrollList } from './SteadyScroll';

export type { FastListHandle, FastListProps } from './FastList';

// Lists render more rows when the browser is idle, which it never is while the shopper scrolls. With
// this deadline, in milliseconds, they also do so between other work.
InteractionManager.setDeadline(16);

type RowProps = Parameters<FastListProps<unknown>['renderItem']>[0] & {
  renderItem: FastListProps<unknown>['renderItem'];
};

/** The list renders all its rows whenever one more becomes visible. `memo` skips the old ones. */
const Row = memo(({ renderItem, item, index }: RowProps) => renderItem({ item, index }));

/** Where each row begins, and where the last one ends, in points. */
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

/** React Native's own list also renders rows when nothing has a size, as in unit tests. */
export function FastList<Item>({ ref, renderItem, heightOf, ...list }: FastListProps<Item>) {
  const edges = heightOf && edgesOf(list.data ?? [], heightOf);
  const layoutOf = (_: unknown, index: number) => {
    const [offset = 0, end = offset] = edges?.slice(index, index + 2) ?? [];
    return { index, offset, length: end - offset };
  };
  // React Native's list draws the rows above `initialScrollIndex` once it has scrolled there. If all
  // rows fit on the screen, it can't scroll, and only draws them if its content fills the screen.
  const contentContainerStyle = [
    list.contentContainerStyle,
    list.initialScrollIndex !== undefined && { flexGrow: 1 },
  ];
  return (
    <FlatList<Item>
      {...list}
      {...useFloatingButton({ ...list, contentContainerStyle })}
      getItemLayout={edges && layoutOf}
      // The default of ten rows takes longer than a frame.
      maxToRenderPerBatch={3}
      ref={ref as Ref<FlatList<Item>>}
      renderItem={({ item, index }) => (
        <Row index={index} item={item} renderItem={renderItem as RowProps['renderItem']} />
      )}
      renderScrollComponent={scrollList}
    />
  );
}
