/** A dialog that is open when the key goes down handles the key itself. */
const isTaken = () => document.querySelector('dialog[open], [aria-modal="true"]') !== null;

/** Calls the listener for Escape, which stands for the phone's back key. */
export function onBackKey(listener: () => void): () => void {
  let taken = false;
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') taken = isTaken();
  };
  const onKeyUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || taken) return;
    // An open drawer listens too. Without this, one key press would close two things.
    event.stopPropagation();
    listener();
  };
  window.addEventListener('keydown', onKeyDown, true);
  window.addEventListener('keyup', onKeyUp, true);
  return () => {
    window.removeEventListener('keydown', onKeyDown, true);
    window.removeEventListener('keyup', onKeyUp, true);
  };
}
