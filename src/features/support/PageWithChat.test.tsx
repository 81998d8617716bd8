/*
 * Scrolls a page step by step and checks after each step whether the chat button is hidden. The
 * cases tell a shopper's scrolling from jumps that changed content causes.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { testStore } from '@/testing/store';
import { SteadyScrollView } from '@/ui/screens/SteadyScrollView';
import { PageWithChat, useIsChatAway } from './PageWithChat';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const Chat = () => <Text>{useIsChatAway() ? 'hidden' : 'shown'}</Text>;

/** The distance from the top of the page, its height, and whether the chat button is hidden there. */
type Scroll = [top: number, height: number, chat: 'hidden' | 'shown'];

// The visible height is 700. In the second case, the distance to the end is 2000 - 700 - 300 =
// 1000, then 1900 - 700 - 200 = 1000. It is unchanged, so the move doesn't count as scrolling up.
test.each<[string, Scroll[]]>([
  [
    'returns after a short scroll back, although the page has become shorter',
    [
      [40, 2000, 'hidden'],
      [20, 1900, 'shown'],
    ],
  ],
  [
    'stays hidden when content above disappears',
    [
      [300, 2000, 'hidden'],
      [200, 1900, 'hidden'],
    ],
  ],
  [
    'stays when content appears above',
    [
      [300, 2000, 'hidden'],
      [200, 2000, 'shown'],
      [300, 2100, 'shown'],
    ],
  ],
])('the chat button %s', (_, scrolls) => {
  render(
    <Provider store={testStore().store}>
      <PageWithChat>
        <SteadyScrollView>
          <Text>Page</Text>
        </SteadyScrollView>
        <Chat />
      </PageWithChat>
    </Provider>,
  );
  // Climbs from the text to the element that scrolls.
  const page = screen.getByText('Page').parentElement?.parentElement as HTMLElement;
  for (const [scrollTop, scrollHeight, chat] of scrolls) {
    // The DOM's heights are read-only, so they are defined on the element. `configurable` lets the
    // next step define them again.
    for (const [name, value] of Object.entries({ scrollTop, scrollHeight, offsetHeight: 700 })) {
      Object.defineProperty(page, name, { value, configurable: true });
    }
    fireEvent.scroll(page);
    act(() => vi.runAllTimers());
    expect(screen.queryByText(chat)).toBeTruthy();
  }
});
