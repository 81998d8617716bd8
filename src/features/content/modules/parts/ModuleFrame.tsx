/*
 * Wraps a module's content in its background and puts the vertical padding outside it, so the
 * background color and image don't cover that space. `style` applies to the inner part.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ModuleBackgroundModel } from './background';
import { ModuleBackground, modulePadding } from './ModuleBackground';

interface ModuleFrameProps {
  background: ModuleBackgroundModel;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A module with its background and padding. */
export const ModuleFrame = ({ background, children, style }: ModuleFrameProps) => (
  <View style={modulePadding(background.modulePadding)}>
    <ModuleBackground background={background} style={style}>
      {children}
    </ModuleBackground>
  </View>
);
