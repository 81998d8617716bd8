/*
 * Tests the controls through what they render on the web: roles, labels, texts and the effect of
 * clicks. Most tests render one control with fixed props. The carousel needs a small host
 * component, and the image test runs a hook alone with a replaced `Image.getSize`.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { Image, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { SectionHeader } from '@/ui/headers/SectionHeader';
import { CarouselView } from './CarouselView';
import { ErrorBox } from './ErrorBox';
import { RadioButton } from './RadioButton';
import { StarRating } from './StarRating';
import { TappableRow } from './TappableRow';
import { ToggleSwitch } from './ToggleSwitch';
import { useAspectRatio } from './useAspectRatio';
import { useCarouselView } from './useCarouselView';

test('a switch flips when pressed, and follows `value` at its next change', () => {
  const onToggle = vi.fn();
  const { rerender } = render(<ToggleSwitch onToggle={onToggle} value={false} />);
  const toggle = screen.getByRole('switch');
  fireEvent.click(toggle);
  // Comparing the whole list of calls also proves that one press reports only once, and with the
  // new state.
  expect(onToggle.mock.calls).toEqual([[true]]);
  expect(toggle.getAttribute('aria-label')).toBe('toggled on');

  // The press left the switch on while `value` was still false. Passing false again would be no
  // change, so `value` has to go through true before false can turn the switch off.
  rerender(<ToggleSwitch onToggle={onToggle} value={true} />);
  rerender(<ToggleSwitch onToggle={onToggle} value={false} />);
  expect(toggle.getAttribute('aria-label')).toBe('toggled off');
});

test('the chosen option is checked for screen readers, not disabled, and ignores presses', () => {
  const onPress = vi.fn();
  // Both flags are needed: without `isSelected` the button would be disabled for screen readers as
  // well.
  render(<RadioButton isDisabled isSelected label="Checking" onPress={onPress} />);
  const radio = screen.getByRole('radio', { checked: true });
  fireEvent.click(radio);
  expect(onPress).not.toHaveBeenCalled();
  expect(radio.getAttribute('aria-disabled')).not.toBe('true');
});

test.each([
  ['shows a string as it is', 'Out of stock', 'Out of stock'],
  [
    'replaces references to the API documentation',
    'See SwaggerUI',
    'Unknown error occurred.\nPlease try again later',
  ],
  ['calls anything else an unknown error', { status: 500 }, 'Unknown error occurred'],
  ['is not drawn without a message', '', undefined],
])('an error box %s', (_, message, shown) => {
  render(<ErrorBox actionTitle="Reset" bullets={['One']} message={message} onPress={vi.fn()} />);
  // Compares the full text of the alert, so the bullet and the button's title must be outside it.
  // Without an alert, `?.` gives the undefined that the last case expects.
  expect(screen.queryByRole('alert')?.textContent).toBe(shown);
});

// The second column completes the test's name and also sets the expectation.
test.each([
  ['without `onPress`', 'no button', {}],
  ['with `onPress`', 'a button', { onPress: () => {} }],
  ['without a content screen', 'no button', { onPress: () => {}, hasContentScreen: false }],
  ['with a pending change', 'a button', { onPress: () => {}, isPending: true }],
])('a row %s is %s for screen readers', (_, kind, props) => {
  render(<TappableRow {...props} title="Orders" />);
  expect(screen.queryByRole('button') !== null).toBe(kind === 'a button');
});

test('a tooltip opens in front of the page and can be closed in two ways', async () => {
  const { container } = render(<SectionHeader infoDetails="Ends Sunday" showInfo title="Offers" />);
  // The first label belongs to the icon in the bubble, the second to the area behind it. The
  // second round also shows that a closed tooltip can be opened again.
  for (const close of ['Close', 'close modal']) {
    fireEvent.click(screen.getByLabelText('More information'));
    // The text is in the document but outside the container of the page, so it was drawn in front.
    // The query waits because the tooltip opens only after its icon has been measured.
    expect(container.contains(await screen.findByText('Ends Sunday'))).toBe(false);
    fireEvent.click(screen.getByLabelText(close));
    expect(screen.queryByText('Ends Sunday')).toBeNull();
  }
});

test('stars have a label with their rating, and no label when the rating is 0', () => {
  render(<StarRating rating="4.5" />);
  expect(screen.getByLabelText('4.5 out of 5 stars')).toBeTruthy();
  render(<StarRating rating={0} />);
  // The first rating is still in the document, so the pattern looks only for labels that start
  // with 0.
  expect(screen.queryByLabelText(/^0/)).toBeNull();
});

/**
 * Joins the hook and the view as a screen would. The text keeps its press handler when it says
 * "The end", so a test can press on past the last page.
 */
function Pages() {
  const { screenNumber, handleOnPressNext, nextDisabled } = useCarouselView(3);
  return (
    <>
      <CarouselView screenNumber={screenNumber}>
        {['One', 'Two', 'Three'].map((page) => (
          <CarouselView.Item key={page}>
            <Text role="heading">{page}</Text>
          </CarouselView.Item>
        ))}
      </CarouselView>
      <Text onPress={handleOnPressNext}>{nextDisabled ? 'The end' : 'Next'}</Text>
    </>
  );
}

test('a carousel exposes only the current page to screen readers, and stops at the last', () => {
  render(<Pages />);
  // `getByRole` throws if it finds several headings, so this also proves that the other two pages
  // are hidden.
  expect(screen.getByRole('heading').textContent).toBe('One');
  fireEvent.click(screen.getByText('Next'));
  fireEvent.click(screen.getByText('Next'));
  // Two presses lead from One to Three. This third one must change nothing.
  fireEvent.click(screen.getByText('The end'));
  expect(screen.getByRole('heading').textContent).toBe('Three');
});

test('ignores the size of an earlier image that is measured late', async () => {
  // Keeps the callback of each image by its URL, so the test can decide in which order the sizes
  // arrive.
  const sizes: Record<string, (width: number, height: number) => void> = {};
  vi.spyOn(Image, 'getSize').mockImplementation((url, onSize) => {
    sizes[url] = onSize as (typeof sizes)[string];
    return Promise.resolve({ width: 0, height: 0 });
  });
  const { result, rerender } = renderHook(({ url }) => useAspectRatio(url, 2), {
    initialProps: { url: 'first' },
  });
  rerender({ url: 'second' });
  await act(async () => sizes.second?.(1200, 800));
  // The first image answers last. Its ratio of 100 / 400 = 0.25 must not replace the 1200 / 800 =
  // 1.5 of the current one.
  await act(async () => sizes.first?.(100, 400));
  expect(result.current).toBe(1.5);
  // No size is reported to this new hook, so 1.5 instead of the 2 passed in shows that the ratio
  // was remembered for the URL.
  expect(renderHook(() => useAspectRatio('second', 2)).result.current).toBe(1.5);
});
