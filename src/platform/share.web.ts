import { SystemAlert } from './alerts';
import { Clipboard } from './clipboard';

/** A browser without a share sheet of its own puts the text on the clipboard and says so. */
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
