import type { Ref } from 'react';
import { FlatList } from 'react-native';
import type { FastListProps } from './FastList';

export type { FastListHandle, FastListProps } from './FastList';

/** React Native's own list also draws rows where nothing has a size, as in unit tests. */
export function FastList<Item>({ ref, ...list }: FastListProps<Item>) {
  return <FlatList<Item> {...list} ref={ref as Ref<FlatList<Item>>} />;
}
