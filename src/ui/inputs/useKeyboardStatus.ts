import { useEffect, useState } from 'react';
import { Keyboard } from '@/platform/keyboard';

/** Whether the keyboard stands on the screen. */
export function useKeyboardStatus(): boolean {
  const [isShown, setIsShown] = useState(false);

  useEffect(() => {
    const stops = [
      Keyboard.onShow(() => setIsShown(true)),
      Keyboard.onHide(() => setIsShown(false)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  return isShown;
}
