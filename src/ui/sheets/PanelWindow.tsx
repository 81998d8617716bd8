import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';
import { FrontWindow } from './FrontWindow';

interface PanelWindowProps {
  title: string;
  /** From 0 (hidden) to 1 (shown). */
  shown: Animated.Value;
  isVisible: boolean;
  onBack: () => void;
  /** Drawn on the dimmed screen, behind the panel. */
  backdrop?: ReactNode;
  children: ReactNode;
}

/** Dims the screen behind a panel. */
export function PanelWindow({ shown, backdrop, children, ...window }: PanelWindowProps) {
  return (
    <FrontWindow {...window}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: shown }]}>
        {backdrop}
      </Animated.View>
      {children}
    </FrontWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.TRANSPARENT_DARK_20 },
});
