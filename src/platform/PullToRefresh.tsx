import { RefreshControl, type ScrollViewProps } from 'react-native';

/** Goes to a list as its `refreshControl`; the list adds its own style and itself. */
export interface PullToRefreshProps extends Pick<ScrollViewProps, 'style' | 'children'> {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  /** Where the list comes into sight, from its own top. */
  top?: number;
}

/** Pulled down at its top, a list loads again. */
export const PullToRefresh = ({ color, top, ...control }: PullToRefreshProps) => (
  <RefreshControl {...control} colors={[color]} progressViewOffset={top} tintColor={color} />
);
