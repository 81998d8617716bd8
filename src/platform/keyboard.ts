import { Keyboard as System } from 'react-native';

/** The keyboard on the screen. */
export const Keyboard = {
  dismiss: (): void => System.dismiss(),
  /** The listener is told how far down the window the keyboard begins. */
  onShow(listener: (top: number) => void): () => void {
    const subscription = System.addListener('keyboardDidShow', ({ endCoordinates }) =>
      listener(endCoordinates.screenY),
    );
    return () => subscription.remove();
  },
  onHide(listener: () => void): () => void {
    const subscription = System.addListener('keyboardDidHide', () => listener());
    return () => subscription.remove();
  },
};
