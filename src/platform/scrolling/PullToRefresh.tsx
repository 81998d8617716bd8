import { RefreshControl, type ScrollViewProps } from 'react-native';
import { refreshWith } from './refreshWith';

/** The `refreshControl` of a list. The list itself sets `style` and `children`. */
export interface PullToRefreshProps extends Pick<ScrollViewProps, 'style' | 'children'> {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** The distance from the top of the list to its first visible part, if a header covers the top. */
  top?: number;
}

/** Refreshes a list that is pulled down at its top. */
export const PullToRefresh = ({ color, top, onRefresh, ...control }: PullToRefreshProps) => (
  <RefreshControl
    {...control}
    colors={[color]}
    onRefresh={refreshWith(onRefresh)}
    progressViewOffset={top}
    tintColor={color}
  />
);
