import type { Bridge } from './bridge';
import { WINDOW } from './layout';
import type { View } from './view';

const HEIGHT = 300;
const OPEN = { screenX: 0, screenY: WINDOW.height - HEIGHT, width: WINDOW.width, height: HEIGHT };
const CLOSED = { ...OPEN, screenY: WINDOW.height, height: 0 };

/** The focus of text fields, and the keyboard that opens with it. */
export function makeKeyboard(
  { emit }: Bridge,
  send: (view: View, event: string, details?: object) => void,
) {
  let field: View | undefined;
  let text = '';
  let isOpen = false;

  /** A window in front of the page closes the keyboard, but the field behind it keeps the focus. */
  function open(next: boolean) {
    if (next === isOpen) return;
    isOpen = next;
    const endCoordinates = isOpen ? OPEN : CLOSED;
    emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', { endCoordinates });
  }
  function leave() {
    const left = field;
    field = undefined;
    if (!left) return;
    send(left, 'topBlur');
    send(left, 'topEndEditing', { text });
  }

  return {
    open,
    field: () => field,
    focus(view: View) {
      if (field?.identity !== view.identity) {
        leave();
        field = view;
        text = String(view.props.text ?? '');
        send(view, 'topFocus');
      }
      open(true);
    },
    type(typed: string) {
      text = typed;
      const eventCount = Number(field?.props.mostRecentEventCount) + 1;
      if (field) send(field, 'topChange', { text, eventCount });
    },
    blur() {
      leave();
      open(false);
    },
  };
}
