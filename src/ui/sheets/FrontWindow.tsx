import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import { useIsShown } from '@/ui/screens/useIsShown';

interface FrontWindowProps {
  isVisible?: boolean;
  onBack: () => void;
  children: ReactNode;
}

/**
 * A clear window over the whole screen, in front of everything the app shows. A page that a link
 * opens takes its place until the shopper comes back.
 */
export function FrontWindow({ isVisible = true, onBack, children }: FrontWindowProps) {
  const isShown = useIsShown();
  return (
    <Modal
      animationType="none"
      navigationBarTranslucent
      onRequestClose={onBack}
      statusBarTranslucent
      transparent
      visible={isVisible && isShown}
    >
      {children}
    </Modal>
  );
}
