import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';

type Stack = StackNavigationProp<ParamListBase>;

/** Longer than any screen takes to come. */
const HAS_COME = 700;

/**
 * Puts the focus on a screen's first field once the screen has come. Before that, a sheet that led
 * here would take it back when it closes.
 */
export function useFirstFocus(focus: () => void): void {
  const navigation = useNavigation<Stack>();
  const begin = useEffectEvent(focus);
  useEffect(() => {
    // The app may start with this screen, and has it in place before it is drawn.
    const late = setTimeout(() => {
      if (navigation.isFocused()) begin();
    }, HAS_COME);
    // The screen comes by itself, or in a stack of its own.
    const coming = [navigation, navigation.getParent<Stack | undefined>()];
    const stops = coming.map((stack) =>
      // The tabs, which may be around the screen as well, tell nothing of their transitions.
      stack?.addListener('transitionEnd', ({ data }) => {
        if (data?.closing !== false) return;
        clearTimeout(late);
        begin();
      }),
    );
    return () => {
      clearTimeout(late);
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
}
