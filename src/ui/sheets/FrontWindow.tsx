import { type ReactNode, use } from 'react';
import { Modal } from 'react-native';
import { FloatingButtonContext } from '@/platform/floatingButton';
import { useIsShown } from '@/ui/screens/useIsShown';
import { DrawInFront, useWindowId } from './frontWindows';

interface FrontWindowProps {
  isVisible?: boolean;
  /** Comes in from below. */
  isSliding?: boolean;
  /** Follows the phone when it is turned. All else in the app stays upright. */
  canTurn?: boolean;
  onBack: () => void;
  children: ReactNode;
}

/**
 * A clear window over the whole screen, in front of everything the app shows. A page that a link
 * opens takes its place until the shopper comes back.
 */
export function FrontWindow({
  isVisible = true,
  isSliding = false,
  canTurn = false,
  onBack,
  children,
}: FrontWindowProps) {
  const isOpen = useIsShown() && isVisible;
  const drawInFront = use(DrawInFront);
  const id = useWindowId(isOpen, canTurn);
  return (
    <Modal
      animationType={isSliding ? 'slide' : 'none'}
      navigationBarTranslucent
      onRequestClose={onBack}
      statusBarTranslucent
      supportedOrientations={canTurn ? ['portrait', 'landscape'] : undefined}
      transparent
      visible={isOpen}
    >
      <FloatingButtonContext value={null}>{children}</FloatingButtonContext>
      {isOpen && drawInFront?.(id)}
    </Modal>
  );
}
