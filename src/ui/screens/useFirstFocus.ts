import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from '@/platform/keyboard';
import { isWindowOpen } from '@/ui/sheets/frontWindows';

type Stack = StackNavigationProp<ParamListBase>;

/** In milliseconds. Longer than any transition between screens. */
const LONGEST_TRANSITION = 700;

/**
 * Focuses the first field of a screen when the screen's transition has ended. Before that, a sheet
 * that opened the screen would take the focus away again as it closes. A field that the shopper has
 * chosen meanwhile keeps the focus. Set `isInWindow` if the field is in a window over the screen.
 */
export function useFirstFocus(focus: () => void, { isInWindow = false } = {}): void {
  const navigation = useNavigation<Stack>();
  const focusFirst = useEffectEvent(focus);
  useEffect(() => {
    const former = Keyboard.field();
    const focusField = () => {
      // The shopper has already opened a window, which the keyboard would cover.
      if (isWindowOpen() && !isInWindow) return;
      const field = Keyboard.field();
      if (!field || field === former) focusFirst();
    };
    // If the app starts with this screen, there is no transition.
    const fallback = setTimeout(() => {
      if (navigation.isFocused()) focusField();
    }, LONGEST_TRANSITION);
    // The transition is that of the screen, or of the stack around it.
    const stacks = [navigation, navigation.getParent<Stack | undefined>()];
    const stops = stacks.map((stack) =>
      // Tabs send this event as well, but without `data`.
      stack?.addListener('transitionEnd', ({ data }) => {
        if (data?.closing !== false) return;
        clearTimeout(fallback);
        focusField();
      }),
    );
    return () => {
      clearTimeout(fallback);
      for (const stop of stops) stop?.();
    };
  }, [navigation, isInWindow]);
}
