const WIDEST_PHONE = 600;

/**
 * On a wide window the app runs in an inner window of a phone's size, so that the size it reads is
 * the phone's. True for the outer window, which starts nothing else.
 */
export function standsInPhoneFrame(): boolean {
  if (window.top !== window || window.innerWidth <= WIDEST_PHONE) return false;
  const phone = document.createElement('div');
  phone.className = 'phone';
  const inner = document.createElement('iframe');
  inner.src = window.location.href;
  inner.title = document.title;
  inner.allow = 'geolocation; camera; clipboard-write; fullscreen';
  // The back key works from the start, and after a click beside the phone.
  inner.addEventListener('load', () => inner.focus());
  phone.addEventListener('mousedown', (event) => event.preventDefault());
  phone.append(inner);
  document.body.replaceChildren(phone);
  return true;
}
