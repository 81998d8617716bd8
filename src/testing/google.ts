import { screen, within } from '@testing-library/react';

/** Returns the target of a link on Google's sign-in page. */
export async function linkAtGoogle(page: string, text: string): Promise<string> {
  const answer = await fetch(page);
  const { body } = new DOMParser().parseFromString(await answer.text(), 'text/html');
  return within(body).getByText(text).closest('a')?.getAttribute('href') ?? '';
}

/** Follows a link on Google's sign-in page, which is open in a frame over the app. */
export async function followAtGoogle(text: string): Promise<void> {
  const frame = await screen.findByTitle<HTMLIFrameElement>('Google');
  const data = await linkAtGoogle(frame.src, text);
  window.dispatchEvent(new MessageEvent('message', { source: frame.contentWindow, data }));
}
