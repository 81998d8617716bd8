import type { ReactNode } from 'react';
import { Modal } from 'react-native';

interface FrontWindowProps {
  isVisible?: boolean;
  onBack: () => void;
  children: ReactNode;
}

/** A clear window over the whole screen, in front of everything the app shows. */
export const FrontWindow = ({ isVisible = true, onBack, children }: FrontWindowProps) => (
  <Modal
    animationType="none"
    navigationBarTranslucent
    onRequestClose={onBack}
    statusBarTranslucent
    transparent
    visible={isVisible}
  >
    {children}
  </Modal>
);
