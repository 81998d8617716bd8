/*
 * Wraps its children in a touch area that counts taps made with an exact number of fingers. Each
 * such touch is timed as it starts, and its release decides whether the run is long enough.
 */
import { type ReactNode, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';

/** Between two taps, in milliseconds. */
const MAX_PAUSE = 1000;

interface MultiTapProps {
  children: ReactNode;
  numberOfTouches?: number;
  onPress?: () => void;
  requiredTapCount?: number;
}

/** Calls `onPress` after several quick taps with several fingers. */
export function MultiTap({
  children,
  numberOfTouches = 3,
  onPress,
  requiredTapCount = 7,
}: MultiTapProps) {
  const tapTimes = useRef<number[]>([]);

  const takeTouch = ({ nativeEvent }: GestureResponderEvent) => {
    if (nativeEvent.touches.length !== numberOfTouches) return false;
    const now = Date.now();
    const last = tapTimes.current.at(-1);
    const continues = last !== undefined && now - last <= MAX_PAUSE;
    // A pause of 1000 ms still continues the run; after 1001 ms the list restarts with this tap as
    // its first.
    tapTimes.current = continues ? [...tapTimes.current, now] : [now];
    return true;
  };

  return (
    <View
      onResponderRelease={() => {
        // The run isn't cleared here, so an eighth quick tap calls `onPress` again.
        if (tapTimes.current.length >= requiredTapCount) onPress?.();
      }}
      onStartShouldSetResponder={takeTouch}
      style={styles.area}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ area: { flex: 1, width: '100%' } });
