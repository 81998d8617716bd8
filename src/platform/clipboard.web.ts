/** Copies a text without selecting it first, which would move the focus. */
function copyWithEvent(text: string): void {
  const fill = (event: ClipboardEvent) => {
    event.clipboardData?.setData('text/plain', text);
    event.preventDefault();
  };
  document.addEventListener('copy', fill);
  document.execCommand('copy');
  document.removeEventListener('copy', fill);
}

export const Clipboard: typeof import('./clipboard').Clipboard = {
  async setText(text) {
    try {
      await navigator.clipboard.writeText(text);
    } catch {
      // The browser doesn't allow it, or the page was opened without https.
      copyWithEvent(text);
    }
  },
};
