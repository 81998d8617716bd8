/*
 * Renders `Markdown` and checks what a reader gets: the visible text, the roles of a table and the
 * target of a pressed link. Spies replace `window.open` and `SystemAlert.show`, so a link is
 * judged by the address or the message that reaches them.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { SystemAlert } from '@/platform/alerts';
import { Markdown } from './Markdown';

const open = vi.spyOn(window, 'open').mockReturnValue(null);
const alert = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
beforeEach(() => {
  open.mockClear();
  alert.mockClear();
});

/**
 * `textContent` puts nothing between blocks, so the markers and texts of a list run together, as
 * in `3.three4.four`.
 */
const read = (text: string) => render(<Markdown text={text} />).container.textContent;

// `&x;` looks like an entity but has no known sign, so it stays as written.
test.each([
  ['Salt &amp; **pep&reg;per** &#8364;5 &x;', 'Salt & pep®per €5 &x;'],
  ['one\ntwo  \nthree<br/>four', 'one two\nthree\nfour'],
  ['# Fit\n\n- wide\n- *narrow*', 'Fit•wide•narrow'],
  ['3. three\n4. four', '3.three4.four'],
  ['<b>bold</b> <!-- note -->text', 'bold text'],
  ['![a map](https://quorvel.test/map.png) of it', 'a map of it'],
  ['a * b * c_d_e', 'a * b * c_d_e'],
  ['', ''],
])('shows %j as %j', (text, shown) => {
  expect(read(text)).toBe(shown);
});

test('shows a size chart as a table, with empty cells where a row is short', () => {
  render(<Markdown text={'| Size | Chest |\n|:-:|--:|\n| S | 36" |\n| M |'} />);
  expect(screen.getAllByRole('row')).toHaveLength(3);
  expect(screen.getAllByRole('columnheader').map((cell) => cell.textContent)).toEqual([
    'Size',
    'Chest',
  ]);
  // `Table` draws just the cells it is given. The empty one after "M" comes from the lexer, which
  // fills up short rows.
  expect(screen.getAllByRole('cell').map((cell) => cell.textContent)).toEqual([
    'S',
    '36"',
    'M',
    '',
  ]);
});

// For pages of the site only the end of the address is compared, so the test doesn't depend on the
// host.
test.each([
  ['https://journal.test/a_b', 'https://journal.test/a_b'],
  ['/returns', expect.stringMatching(/\/site\/returns$/)],
  ['//other.test', expect.stringMatching(/\/site\/other.test$/)],
])('a link to %s opens', async (href, address) => {
  read(`See [the page](${href}).`);
  fireEvent.click(screen.getByRole('link'));
  await waitFor(() => expect(open.mock.calls[0]?.[0]).toEqual(address));
});

test('does not open a link that runs a script', async () => {
  read('[Press](javascript:alert(1))');
  fireEvent.click(screen.getByRole('link'));
  // The alert comes after the press, so it has to be awaited before checking that nothing was
  // opened.
  await waitFor(() => expect(alert).toHaveBeenCalledWith('Cannot open webpage'));
  expect(open).not.toHaveBeenCalled();
});
