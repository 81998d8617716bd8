/*
 * Presses the chat button on a small screen and follows it to the contact stack, then turns the
 * feature off and expects the button to go.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { drawScreens } from '@/testing/screens';
import { testStore } from '@/testing/store';
import { LiveChatFloatingActionButton } from './LiveChatFloatingActionButton';

const Shop = () => <LiveChatFloatingActionButton origin="PLP" />;
/**
 * Prints the route params, so the test can find the target screen as text.
 */
const Contact = () => <>{JSON.stringify(useRoute().params)}</>;

test('opens the chat with the name of the current page, unless the chat is disabled', async () => {
  // Starts an empty list, so only reports from this test can match.
  globalThis.__reports = [];
  const { store } = testStore();
  drawScreens(store, { Shop, 'Contact Us Stack': Contact });
  fireEvent.click(screen.getByRole('button', { name: 'Chat' }));
  expect(await screen.findByText('{"screen":"Gladly Chat Screen"}')).toBeTruthy();
  expect(globalThis.__reports).toContainEqual(
    expect.objectContaining({
      details: ['chat_start', expect.objectContaining({ origin: 'PLP' })],
    }),
  );

  // `act` applies the new configuration to the screen before the next query.
  act(() => {
    store.dispatch(setConfig({ ...RemoteConfigDefaults, liveChatFloatingButtonEnabled: false }));
  });
  expect(screen.queryByLabelText('Chat')).toBeNull();
});
