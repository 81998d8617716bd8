import type { ComponentProps } from 'react';
import type { AccessibilityState, GestureResponderEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { rememberPress } from './pageFocus';
import { type Control, forgetLastTap, isStrayTap } from './strayTaps';

/** The part of React's internal tree that leads from a view to its control. */
interface Fiber {
  return: Fiber | null;
  stateNode: { canonical?: DrawnView } | null;
}
interface DrawnView {
  currentProps: {
    onClick?: unknown;
    accessibilityLabel?: string;
    accessibilityState?: AccessibilityState;
    'aria-pressed'?: boolean;
    nativeID?: string;
    role?: string;
  };
  publicInstance: { textContent?: string } | null;
}

interface Touched {
  __internalInstanceHandle?: Fiber | null;
}

/**
 * Finds the control around the touched view. React Native has no public API for this, but everything
 * that can be pressed has an `onClick`, for screen readers.
 */
function controlOf(target: unknown): Control | undefined {
  let fiber = (target as Touched).__internalInstanceHandle;
  while (fiber && !fiber.stateNode?.canonical?.currentProps.onClick) fiber = fiber.return;
  const view = fiber?.stateNode?.canonical;
  if (!view) return undefined;
  const { accessibilityLabel, accessibilityState: state, nativeID, ...props } = view.currentProps;
  // An id marks a toggle that shows its state only in its label.
  const toggle = state?.checked ?? state?.expanded ?? props['aria-pressed'] ?? nativeID;
  if (toggle !== undefined) return { view };
  return { view, words: accessibilityLabel ?? view.publicInstance?.textContent ?? '' };
}

const takesTouch = ({ target, nativeEvent }: GestureResponderEvent): boolean =>
  isStrayTap({
    x: nativeEvent.pageX,
    y: nativeEvent.pageY,
    time: nativeEvent.timestamp,
    control: controlOf(target),
  });

/** Screen readers press with a click, fingers with touches. */
function followReader({ target }: { target: unknown }): void {
  const view = (target as Touched).__internalInstanceHandle?.stateNode?.canonical;
  rememberPress(target, view?.currentProps.role === 'tab');
}

/** React Native's types don't include this event. */
const READER = { onClickCapture: followReader } as object;

/**
 * The root of the app, which the gestures of the navigators need. React Native asks the root first
 * whether it wants a touch, even if the touch is in a Modal. The root takes stray taps, so that no
 * control receives them.
 */
export const GestureRoot = (props: ComponentProps<typeof GestureHandlerRootView>) => (
  <GestureHandlerRootView
    {...props}
    {...READER}
    onStartShouldSetResponderCapture={takesTouch}
    onTouchCancel={forgetLastTap}
  />
);
