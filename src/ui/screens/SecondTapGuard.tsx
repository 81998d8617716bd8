import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const DOUBLE_TAP = 400;

interface SecondTapGuardProps {
  shown: number | boolean;
  /** For what comes with a page of its own, over the one that was tapped. */
  isNew?: boolean;
}

/**
 * Lies for a moment over what has just come in sight, which `shown` names: a second tap that was
 * meant for what it replaced doesn't reach it.
 */
export function SecondTapGuard({ shown, isNew = false }: SecondTapGuardProps) {
  const [settled, setSettled] = useState(isNew ? undefined : shown);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(shown), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [shown]);
  return settled === shown ? null : <View style={StyleSheet.absoluteFill} />;
}
