import { Keyboard as System } from 'react-native';

const on = (event: 'keyboardDidShow' | 'keyboardDidHide', listener: () => void) => {
  const subscription = System.addListener(event, listener);
  return () => subscription.remove();
};

/** The keyboard on the screen. */
export const Keyboard = {
  dismiss: (): void => System.dismiss(),
  onShow: (listener: () => void): (() => void) => on('keyboardDidShow', listener),
  onHide: (listener: () => void): (() => void) => on('keyboardDidHide', listener),
};
