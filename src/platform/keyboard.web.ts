import { Keyboard as System } from 'react-native';

/** Browsers tie the on-screen keyboard to the focus, and don't tell where it is. */
export const Keyboard = {
  /** Without a touch screen there is no on-screen keyboard, and the field keeps the focus. */
  dismiss(): void {
    if (navigator.maxTouchPoints > 0) System.dismiss();
  },
  field: () => document.activeElement?.closest('input, textarea'),
  top: (): undefined => undefined,
  onChange: () => (): void => {},
};
