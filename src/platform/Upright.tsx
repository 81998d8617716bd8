import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { isIOS } from './os';

export interface UprightProps {
  /** Follows the phone, as far as its settings allow it to turn. */
  isReleased: boolean;
  children: ReactNode;
}

/**
 * Keeps the app upright until it is released. Android turns all of an app or nothing, and asks the
 * outermost screen. On iOS each window says for itself whether it can turn.
 */
export function Upright({ isReleased, children }: UprightProps) {
  if (isIOS()) return children;
  return (
    <ScreenContainer style={styles.app}>
      <Screen
        activityState={2}
        screenOrientation={isReleased ? 'default' : 'portrait_up'}
        style={StyleSheet.absoluteFill}
      >
        {children}
      </Screen>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
