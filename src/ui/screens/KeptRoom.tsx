import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useKeptRoom } from './useKeptRoom';

/** When the children disappear, their space stays empty until the shopper scrolls or leaves. */
export function KeptRoom({ children }: { children: ReactNode }) {
  const { room, measure } = useKeptRoom(!!children);
  if (!children) return room > 0 && <View style={{ height: room }} />;
  return <View onLayout={measure}>{children}</View>;
}
