/** A modal or message box that stands open when the key goes down takes it for itself. */
const isTaken = () => document.querySelector('dialog[open], [aria-modal="true"]') !== null;

/** Escape stands in for the phone's back key. */
export function onBackKey(listener: () => void): () => void {
  let taken = false;
  const onKeyDown = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') taken = isTaken();
  };
  const onKeyUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || taken) return;
    // An open drawer listens too, and would let the same press close a second thing.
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
