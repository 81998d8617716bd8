/*
 * Checks how HTML fragments become runs of text and what pressing a run does. The first half calls
 * `readFragment` and compares its runs, in part through `write`, which flattens them to one
 * string. The second half renders `HyperText` with a store and looks at one of two outcomes: the
 * address that reaches the spied `window.open`, or the toast in the store.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { selectToast } from '@/core/messages/toasts';
import { testStore } from '@/testing/store';
import { HyperText } from './HyperText';
import { readFragment } from './readFragment';

/** Writes links in brackets and phone numbers in braces. */
const write = (html: string) =>
  readFragment(html)
    .map(({ text, href, phoneNumber }) => {
      // A link with an empty address is still a link, so this compares with undefined.
      if (href !== undefined) return `[${text}](${href})`;
      return phoneNumber ? `{${text}}` : text;
    })
    .join('');

// `123456` fits the phone pattern but is one character short of the minimum of seven. In `Call
// 555-0100 today` the space before the number is part of the match.
test.each([
  ['a document', '<!DOCTYPE html><html><body> <p>Hello</p> </body></html>', 'Hello'],
  ['two lines', '<p>One</p>\n<p>Two</p>', 'One\nTwo'],
  ['a link', '<p>See <a class="x" href="/a">terms</a>.</p>', 'See [terms](/a).'],
  ['emphasis', '<p>You are <b>not</b> <i><u>ever</u></i> charged</p>', 'You are not ever charged'],
  ['emphasis alone', '<p><strong>No returns</strong></p>', 'No returns'],
  ['an emphasised link', '<p>See <a href="/a"><b>terms</b></a></p>', 'See [terms](/a)'],
  ['an unclosed paragraph', '<p>Hello', 'Hello'],
  ['entities', '<p>Salt &amp; pepper</p>', 'Salt &amp; pepper'],
  ['no invisible elements', '<style>p{}</style><script>alert(1)</script><!-- x --><p>Hi</p>', 'Hi'],
  ['indentation', '<p>One</p>\r  <p>Two</p>', 'OneTwo'],
  ['an indented line', '<p>One\r two</p>', 'One\r two'],
  ['a phone number', 'Call 555-0100 today', 'Call{ 555-0100} today'],
  ['only the first phone number', '1234567, 7654321', '{1234567}, 7654321'],
  ['no phone number of six digits', '123456', '123456'],
])('reads %s', (_, html, text) => {
  expect(write(html)).toBe(text);
});

// `parseHtml` throws on each of these, for instance on `<br/>` because a slash can't end an open
// tag. One bad spot turns the whole fragment into a single run.
test.each([
  '<p>One<br/>555-010-0100</p>',
  "<a href='x'>y</a>",
  '<p a="1">x</p>',
  '<P>x</p>',
  'x</p>',
  '<p><b>x</p></b>',
  '1 < 2',
  '<!-- x',
  '<!doctype html>',
  '<p',
])('shows %s as plain text', (html) => {
  expect(readFragment(html)).toEqual([{ text: html }]);
});

test('reads elements that are nested very deeply', () => {
  expect(write(`${'<b>'.repeat(100_000)}deep`)).toBe('deep');
});

const open = vi.spyOn(window, 'open').mockReturnValue(null);
// Without this, `calls[0]` could be the address of an earlier test.
beforeEach(() => open.mockClear());

/**
 * Returns a function instead of the message, because the toast appears some time after the press
 * and `waitFor` has to look repeatedly.
 */
function press(html: string, text: string) {
  const { select, store } = testStore();
  render(
    <Provider store={store}>
      <HyperText text={html} />
    </Provider>,
  );
  fireEvent.click(screen.getByText(text));
  return () => select(selectToast)?.message;
}

test.each([
  ['https://quorvel.test/a?b=1&amp;c=2', 'https://quorvel.test/a?b=1&c=2'],
  ['mailto:help@quorvel.test', 'mailto:help@quorvel.test'],
])('a link to %s opens', async (href, opened) => {
  press(`<a href="${href}">link</a>`, 'link');
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toBe(opened));
});

test.each([
  'javascript:alert(1)',
  ' JavaScript:alert(1)',
  'data:text/html,x',
  'file:///data',
  'intent://x#Intent;end',
  'quorvel://checkout',
  'sms:5550100',
  '/terms',
])('a link to %s is refused', async (href) => {
  const message = press(`<a href="${href}">link</a>`, 'link');
  // Waiting for the toast first makes sure that the refusal is over before the next line checks
  // that nothing was opened.
  await waitFor(() => expect(message()).toBe('Error opening URL'));
  expect(open).not.toHaveBeenCalled();
});

test('dials a phone number by its digits', async () => {
  press('<p>Call (555) 010-0100</p>', '(555) 010-0100');
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toBe('tel:5550100100'));
});
