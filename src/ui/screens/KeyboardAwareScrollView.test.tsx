import { act, render, screen } from '@testing-library/react';
import { Keyboard, TextInput } from 'react-native';
import { expect, test, vi } from 'vitest';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

// A browser's kit doesn't know it.
Object.assign(TextInput.State, { currentlyFocusedInput: () => document.activeElement });

test.each([
  ['below the keyboard comes above it', 400, 50, 150],
  ['higher than the room above it begins at the top of the page', 220, 260, 130],
])('a field %s', async (_, y, height, scrolled) => {
  const onKeyboard = vi.spyOn(Keyboard, 'addListener');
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
  act(() => screen.getByLabelText('Text').focus());
  const [, show] = onKeyboard.mock.calls.findLast(([event]) => event === 'keyboardDidShow') ?? [];
  act(() => show?.({ endCoordinates: { screenY: 400 } } as never));
  await vi.waitFor(() => expect(screen.getByTestId('page').scrollTop).toBe(scrolled));
});
