import { SystemAlert } from './alerts';
import { Clipboard } from './clipboard';

/** If the browser has no share sheet, the text is copied to the clipboard. */
export const Share: typeof import('./share').Share = {
  async text(message) {
    if (navigator.share) {
      await navigator.share({ text: message });
      return;
    }
    await Clipboard.setText(message);
    SystemAlert.show('Copied to share', message);
  },
};
