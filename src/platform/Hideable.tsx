import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

export interface HideableProps {
  isHidden: boolean;
  children: ReactNode;
}

/**
 * Hides its children without unmounting them. Phones detach their views as they do for the pages
 * below the current one, so the views keep their size, text and scroll position.
 */
export const Hideable = ({ isHidden, children }: HideableProps) => (
  <ScreenContainer style={isHidden ? StyleSheet.absoluteFill : styles.shown}>
    <Screen activityState={isHidden ? 0 : 2} style={StyleSheet.absoluteFill}>
      {children}
    </Screen>
  </ScreenContainer>
);

const styles = StyleSheet.create({ shown: { flex: 1 } });
