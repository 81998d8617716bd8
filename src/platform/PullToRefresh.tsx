import { RefreshControl, type ScrollViewProps } from 'react-native';

/** Goes to a list as its `refreshControl`; the list adds its own style and itself. */
export interface PullToRefreshProps extends Pick<ScrollViewProps, 'style' | 'children'> {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
}

/** Pulled down at its top, a list loads again. */
export const PullToRefresh = ({ color, ...control }: PullToRefreshProps) => (
  <RefreshControl {...control} colors={[color]} tintColor={color} />
);
