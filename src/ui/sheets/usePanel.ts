import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { springConfigEnter, springConfigExit, springTo } from '@/ui/theme/springs';

type Phase = 'waiting' | 'entering' | 'open' | 'closing' | 'reopening' | 'closed';

interface PanelOptions {
  /** The panel has to be measured first and then calls `enter`. */
  waits?: boolean;
  onEntered?: () => void;
  onClose?: () => void;
  onOpen?: () => void;
}

/**
 * Animates a modal panel: `shown` goes from 0 to 1 and back. `onClose` is called once, when the panel
 * has disappeared, however often `close` is called.
 */
export function usePanel({ waits = false, onEntered, onClose, onOpen }: PanelOptions) {
  const [shown] = useState(() => new Animated.Value(0));
  const [phase, setPhase] = useState<Phase>(waits ? 'waiting' : 'entering');

  const hasClosed = useEffectEvent(() => onClose?.());
  const hasEnded = useEffectEvent(() => {
    // Keep a newer phase that React hasn't rendered yet, such as `closing`.
    const goOnTo = (next: Phase) => setPhase((now) => (now === phase ? next : now));
    if (phase === 'entering') {
      goOnTo('open');
      onEntered?.();
    }
    if (phase === 'closing') goOnTo('closed');
    if (phase === 'reopening') {
      goOnTo('entering');
      onOpen?.();
    }
  });

  useEffect(() => {
    if (phase === 'closed') hasClosed();
    if (phase === 'waiting' || phase === 'open' || phase === 'closed') return;
    const spring = phase === 'entering' ? springConfigEnter : springConfigExit;
    const motion = springTo(shown, spring);
    let isWanted = true;
    motion.start(({ finished }) => {
      if (!isWanted) return;
      // If another page hides the panel, the animation stops early. Skip to its end.
      if (!finished) shown.setValue(spring.toValue);
      hasEnded();
    });
    return () => {
      isWanted = false;
      motion.stop();
    };
  }, [phase, shown]);

  return {
    shown,
    phase,
    isVisible: phase !== 'closed',
    enter: () => setPhase((now) => (now === 'waiting' ? 'entering' : now)),
    close: () => setPhase((now) => (now === 'closed' ? now : 'closing')),
    open: () => setPhase('reopening'),
  };
}
