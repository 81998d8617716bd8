import { useEffect, useState } from 'react';
import { Keyboard } from '@/platform/keyboard';

/** How far down the window the keyboard begins, while it is shown. */
export function useKeyboardTop(): number | undefined {
  const [top, setTop] = useState<number>();

  useEffect(() => {
    const stops = [Keyboard.onShow(setTop), Keyboard.onHide(() => setTop(undefined))];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  return top;
}
