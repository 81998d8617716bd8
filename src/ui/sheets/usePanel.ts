import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { springConfigEnter, springConfigExit, springTo } from '@/ui/theme/springs';

type Phase = 'waiting' | 'entering' | 'open' | 'closing' | 'reopening' | 'closed';

interface PanelOptions {
  /** For a panel that must be measured before it can `enter`. */
  waits?: boolean;
  onEntered?: () => void;
  onClose?: () => void;
  onOpen?: () => void;
}

/**
 * How a modal panel comes and goes: `shown` runs from 0 to 1 and back. A panel closes once, however
 * often it is asked to, and `onClose` runs when it is out of sight.
 */
export function usePanel({ waits = false, onEntered, onClose, onOpen }: PanelOptions) {
  const [shown] = useState(() => new Animated.Value(0));
  const [phase, setPhase] = useState<Phase>(waits ? 'waiting' : 'entering');

  const hasClosed = useEffectEvent(() => onClose?.());
  const hasEnded = useEffectEvent(() => {
    if (phase === 'entering') {
      setPhase('open');
      onEntered?.();
    }
    if (phase === 'closing') setPhase('closed');
    if (phase === 'reopening') {
      setPhase('entering');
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
      // It also stops when another page takes the panel's place.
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
