import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';
import { isIOS } from './os';

export interface UprightProps {
  /** Lets the app rotate with the phone, if the phone's settings allow it. */
  isReleased: boolean;
  children: ReactNode;
}

/**
 * Keeps the app upright until it is released. Android rotates the whole app, and asks the outermost
 * screen. On iOS, each window decides for itself.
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
