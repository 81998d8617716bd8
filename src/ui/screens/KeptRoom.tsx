import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '../loaders/LoadingIndicator';
import { useKeptRoom } from './useKeptRoom';

interface KeptRoomProps {
  /** The height to keep free while it isn't known yet whether there will be children. */
  awaited?: number | false;
  children: ReactNode;
}

/** When the children disappear, their space stays empty until the shopper scrolls or leaves. */
export function KeptRoom({ awaited = false, children }: KeptRoomProps) {
  const { room, measure } = useKeptRoom(!!children);
  if (children) return <View onLayout={measure}>{children}</View>;
  if (awaited) {
    return (
      <View style={[styles.awaited, { height: awaited }]}>
        <LoadingIndicator />
      </View>
    );
  }
  return room > 0 && <View style={{ height: room }} />;
}

const styles = StyleSheet.create({
  awaited: { alignItems: 'center', justifyContent: 'center' },
});
