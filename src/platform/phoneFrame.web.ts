/** A phone, a tablet, a browser that imitates one, or a window that is just as narrow. */
const PHONE = '(pointer: coarse), (max-width: 600px)';

/**
 * On a computer, the app runs in a frame of a phone's size, so that it reads the size of a phone.
 * Returns true in the outer window, which must not start the app.
 */
export function isInPhoneFrame(): boolean {
  if (window.top !== window) return false;
  const phone = window.matchMedia(PHONE);
  if (phone.matches) {
    // A running app can't move into a frame, so reload the page to start it there.
    phone.addEventListener('change', () => window.location.reload());
    return false;
  }
  const inner = document.createElement('iframe');
  inner.className = 'phone';
  inner.src = window.location.href;
  inner.title = document.title;
  inner.allow = 'geolocation; camera; clipboard-write; fullscreen';
  // The frame always has the focus, so that the back key works, even after a click beside the frame.
  inner.addEventListener('load', () => inner.focus());
  document.body.addEventListener('mousedown', (event) => event.preventDefault());
  document.body.replaceChildren(inner);
  const showDesk = () => document.body.classList.toggle('desk', !phone.matches);
  phone.addEventListener('change', showDesk);
  showDesk();
  return true;
}
