/*
 * Checks how far the page scrolls to bring a focused field above the keyboard. The tests fake the
 * keyboard's state and the positions of elements, then focus the field and open the keyboard in
 * either order.
 */
import { act, render, screen } from '@testing-library/react';
import { Keyboard, TextInput } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

// Browsers don't tell where the keyboard is.
vi.mock('@/platform/keyboard', () => vi.importActual('../../platform/keyboard.ts'));
// `react-native-web` doesn't have this function.
Object.assign(TextInput.State, { currentlyFocusedInput: () => document.activeElement });

/**
 * The keyboard listener that was added last. Calling it tells the page that the keyboard has
 * changed.
 */
let tell = () => {};
const openKeyboard = () =>
  act(() => {
    vi.mocked(Keyboard.isVisible).mockReturnValue(true);
    tell();
  });

beforeEach(() => {
  vi.spyOn(Keyboard, 'isVisible').mockReturnValue(false);
  Object.assign(Keyboard, { metrics: () => ({ screenY: 400 }) });
  vi.spyOn(Keyboard, 'addListener').mockImplementation((_event, listener) => {
    tell = listener as () => void;
    return { remove() {} } as never;
  });
  return () => vi.restoreAllMocks();
});

/** Renders a page with a field at this position in the window. */
function draw(y: number, height: number) {
  // The input gets the position under test. Other elements get that of the page, whose top at 90
  // limits the scrolling.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(function (this: Element) {
    return this.tagName === 'INPUT'
      ? new DOMRect(20, y, 320, height)
      : new DOMRect(0, 90, 360, 550);
  });
  render(
    <KeyboardAwareScrollView clearance={100} testID="page">
      <TextInput accessibilityLabel="Text" />
    </KeyboardAwareScrollView>,
  );
}
const focus = () => act(() => screen.getByLabelText('Text').focus());
const isScrolledTo = (offset: number) =>
  vi.waitFor(() => expect(screen.getByTestId('page').scrollTop).toBe(offset));

// With the keyboard at 400 and a clearance of 100, fields should end at 300. The first ends at 450
// and scrolls by 150. The second ends at 480 and would need 180, but its top is only 220 - 90 =
// 130 below the page's top.
test.each([
  ['behind the keyboard scrolls above it', 400, 50, 150],
  ['too high for the space above the keyboard scrolls to the top of the page', 220, 260, 130],
])('a field %s', async (_, y, height, scrolled) => {
  draw(y, height);
  focus();
  openKeyboard();
  await isScrolledTo(scrolled);
});

// Here the focus event has to cause the scrolling, because the keyboard doesn't change after it.
test('a field scrolls above a keyboard that was open before its page', async () => {
  openKeyboard();
  draw(400, 50);
  focus();
  await isScrolledTo(150);
});
