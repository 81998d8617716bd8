import { type ReactNode, use, useEffect, useLayoutEffect } from 'react';
import { Modal } from 'react-native';
import { announceOnPhones } from '@/platform/announce';
import { Keyboard } from '@/platform/keyboard';
import { isMotionReduced } from '@/platform/motion';
import { isPhone } from '@/platform/os';
import { FloatingButtonContext } from '@/platform/scrolling/floatingButton';
import { useIsShown } from '@/ui/screens/useIsShown';
import { DrawInFront, useWindowId } from './frontWindows';

interface FrontWindowProps {
  /** Names the window for screen readers. */
  title: string;
  isVisible?: boolean;
  /** Slides in from below. */
  isSliding?: boolean;
  /** Rotates with the phone. The rest of the app stays upright. */
  canTurn?: boolean;
  onBack: () => void;
  children: ReactNode;
}

/**
 * A transparent window in front of the whole app. If a link opens another page, the window disappears
 * until the shopper returns.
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
    if (isOpen && title) announceOnPhones(title);
  }, [isOpen, title]);
  // A field behind the window would keep the focus, and the first tap in the window would only close
  // its keyboard. Browsers move the focus into the window themselves.
  useLayoutEffect(() => {
    if (isOpen && isPhone()) Keyboard.dismiss();
  }, [isOpen]);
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
