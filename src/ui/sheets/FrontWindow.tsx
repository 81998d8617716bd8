import { type ReactNode, use, useEffect } from 'react';
import { Modal } from 'react-native';
import { announceWindow } from '@/platform/announce';
import { FloatingButtonContext } from '@/platform/floatingButton';
import { isMotionReduced } from '@/platform/motion';
import { useIsShown } from '@/ui/screens/useIsShown';
import { DrawInFront, useWindowId } from './frontWindows';

interface FrontWindowProps {
  /** What it is called, for those who don't see it. */
  title: string;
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
  title,
  isVisible = true,
  isSliding = false,
  canTurn = false,
  onBack,
  children,
}: FrontWindowProps) {
  const isOpen = useIsShown() && isVisible;
  const drawInFront = use(DrawInFront);
  const id = useWindowId(isOpen, canTurn);
  useEffect(() => {
    if (isOpen && title) announceWindow(title);
  }, [isOpen, title]);
  return (
    <Modal
      animationType={isSliding && !isMotionReduced() ? 'slide' : 'none'}
      aria-label={title}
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
