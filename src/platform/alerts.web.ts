export type { AlertButton, AlertOptions } from './alerts';

const STYLE = `
  .system-alert {
    width: min(280px, 80vw); padding: 24px 24px 12px; border: 0; border-radius: 4px;
    font: 16px/1.4 Roboto, sans-serif; color: #1d1d1d; box-shadow: 0 8px 32px #0006;
  }
  .system-alert::backdrop { background: #0008; }
  .system-alert h1 { margin: 0 0 12px; font-size: 20px; font-weight: 500; }
  .system-alert p { margin: 0 0 12px; white-space: pre-line; }
  .system-alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; }
  .system-alert button {
    min-height: 44px; padding: 0 12px; border: 0; background: none; cursor: pointer;
    font: 500 14px Roboto, sans-serif; text-transform: uppercase; color: #da1a32;
  }`;

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, ...content: (Node | string)[]) {
  const node = document.createElement(tag);
  node.append(...content);
  return node;
}

/** React Native for the web has no alerts, so this uses the browser's own dialog. */
export const SystemAlert: typeof import('./alerts').SystemAlert = {
  // Only a missing list gets the "OK" button. An empty one would leave the alert without buttons.
  show(title, message, buttons = [{ text: 'OK' }], options) {
    // This can name the dialog before it is created, because it only runs on a later click or key.
    const close = (then?: () => void) => {
      dialog.close();
      dialog.remove();
      // Runs last, so a callback can show another alert once this one has left the page.
      then?.();
    };
    const footer = element('footer');
    for (const { text, onPress } of buttons.slice(0, 3)) {
      const button = element('button', text ?? 'OK');
      button.type = 'button';
      button.onclick = () => close(() => onPress?.());
      footer.append(button);
    }
    const heading = element('h1', title);
    const dialog = element('dialog', element('style', STYLE), heading);
    if (message) dialog.append(element('p', message));
    dialog.append(footer);
    dialog.className = 'system-alert';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);

    const cancel = () => {
      // Only this path calls onDismiss. A pressed button calls just its own onPress.
      if (options?.cancelable) close(options.onDismiss);
    };
    dialog.onclick = (event) => {
      // A click on the backdrop has the dialog itself as its target, one on a text or button has
      // that element.
      if (event.target === dialog) cancel();
    };
    // Escape stands for the phone's back key. While the alert is open, only the alert may use it.
    dialog.onkeydown = (event) => {
      event.stopPropagation();
      if (event.key !== 'Escape') return;
      // Otherwise the browser would close the dialog by itself, even if it isn't cancelable, and
      // leave its element in the page.
      event.preventDefault();
      cancel();
    };

    document.body.append(dialog);
    // Throws if the dialog isn't in the document yet, so it has to follow the append.
    dialog.showModal();
  },
};
