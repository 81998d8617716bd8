import { Keyboard as System } from 'react-native';

/** The keyboard on the screen. */
export const Keyboard = {
  dismiss: (): void => System.dismiss(),
  /** How far down the window the keyboard begins, while it is shown. */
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
