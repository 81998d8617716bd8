/** A phone or tablet, a browser's view of one, or a window as narrow. */
const PHONE = '(pointer: coarse), (max-width: 600px)';

/**
 * On a computer the app runs in an inner window of a phone's size, so that the size it reads is the
 * phone's. True for the outer window, which starts nothing else.
 */
export function standsInPhoneFrame(): boolean {
  if (window.top !== window) return false;
  const phone = window.matchMedia(PHONE);
  if (phone.matches) {
    // An app that runs already can't move into an inner window: it starts there anew.
    phone.addEventListener('change', () => window.location.reload());
    return false;
  }
  const inner = document.createElement('iframe');
  inner.className = 'phone';
  inner.src = window.location.href;
  inner.title = document.title;
  inner.allow = 'geolocation; camera; clipboard-write; fullscreen';
  // The back key works from the start, and after a click beside the phone.
  inner.addEventListener('load', () => inner.focus());
  document.body.addEventListener('mousedown', (event) => event.preventDefault());
  document.body.replaceChildren(inner);
  const lieOnDesk = () => document.body.classList.toggle('desk', !phone.matches);
  phone.addEventListener('change', lieOnDesk);
  lieOnDesk();
  return true;
}
