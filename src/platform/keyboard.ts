import { Keyboard as System, TextInput } from 'react-native';

/** The on-screen keyboard. */
export const Keyboard = {
  dismiss: (): void => System.dismiss(),
  /** The text field that has the focus. */
  field: () => TextInput.State.currentlyFocusedInput(),
  /** The distance from the top of the window to the keyboard, or undefined while it is closed. */
  top: (): number | undefined => (System.isVisible() ? System.metrics()?.screenY : undefined),
  onChange(listener: () => void): () => void {
    const subscriptions = [
      System.addListener('keyboardDidShow', listener),
      System.addListener('keyboardDidHide', listener),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
};
