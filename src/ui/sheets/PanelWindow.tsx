import type { ReactNode } from 'react';
import { Animated, Modal, StyleSheet } from 'react-native';
import { Colors } from '@/ui/theme/colors';

interface PanelWindowProps {
  /** From 0, the panel is out of sight, to 1. */
  shown: Animated.Value;
  isVisible: boolean;
  onBack: () => void;
  /** What lies on the dimmed screen, behind the panel. */
  backdrop?: ReactNode;
  children: ReactNode;
}

/** A window over the whole screen, in front of everything the app shows. */
export function PanelWindow({ shown, isVisible, onBack, backdrop, children }: PanelWindowProps) {
  return (
    <Modal
      animationType="none"
      navigationBarTranslucent
      onRequestClose={onBack}
      statusBarTranslucent
      transparent
      visible={isVisible}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: shown }]}>
        {backdrop}
      </Animated.View>
      {children}
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.TRANSPARENT_DARK_20 },
});
