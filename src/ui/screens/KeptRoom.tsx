import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useKeptRoom } from './useKeptRoom';

interface KeptRoomProps {
  /** The height to keep free while it isn't known yet whether there will be children. */
  awaited?: number | false;
  children: ReactNode;
}

/** When the children disappear, their space stays empty until the shopper scrolls or leaves. */
export function KeptRoom({ awaited = false, children }: KeptRoomProps) {
  const content = children || (!!awaited && <View style={{ height: awaited }} />);
  const { room, measure } = useKeptRoom(!!content);
  if (!content) return room > 0 && <View style={{ height: room }} />;
  return <View onLayout={measure}>{content}</View>;
}
