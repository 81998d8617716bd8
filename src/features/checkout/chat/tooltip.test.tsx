/*
 * Tests that the chat tooltip appears after a failed order and stays away once it is answered.
 * Each row names the button to press, the action to be reported and the screen expected next. An
 * order fails both before and after the answer, so that the config and the dismissal are each seen
 * to hold the offer back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { RemoteConfigDefaults } from '@/core/remote-config/defaults';
import { setConfig } from '@/core/remote-config/slice';
import { submitOrder } from '@/features/orders/placing/operations';
import { KeyValueStore } from '@/platform/keyValueStore';
import { testApp } from '@/testing/app';
import { drawScreens, navigation } from '@/testing/screens';
import { CheckoutFooterTooltip } from './CheckoutFooterTooltip';

const OFFER = 'Having problems with checkout? Chat to get support.';
const Chat = () => null;

/**
 * Other events become empty lists, which flatMap drops, so only the reported actions remain.
 */
const answers = () =>
  globalThis.__reports?.flatMap(({ details: [event, parameters] }) =>
    event === 'checkout_live_chat_interaction' ? [(parameters as { action: string }).action] : [],
  );

test.each([
  ['Close', 'close tooltip', 'Checkout'],
  ['Chat', 'open live chat', 'Contact Us Stack'],
])(
  'offers help after a failed order until the shopper answers: %s',
  async (button, answer, next) => {
    globalThis.__reports = [];
    // The stored answer outlives the store of a single run. Without clearing, the 'false' from the
    // first row would hide the tooltip in the second.
    await KeyValueStore.clear();
    const { store } = testApp();
    const fail = () =>
      act(async () => {
        const error = HttpErrorResponseModel({ message: 'No' });
        store.dispatch(submitOrder.rejected(null, '', {} as never, error, {}));
      });
    drawScreens(store, { Checkout: CheckoutFooterTooltip, 'Contact Us Stack': Chat });
    // The order has failed, but the tooltip isn't enabled yet, so nothing may be offered.
    await fail();
    expect(screen.queryByText(OFFER)).toBeNull();
    act(() => {
      store.dispatch(setConfig({ ...RemoteConfigDefaults, checkoutLiveChatTooltipEnabled: true }));
    });
    expect(screen.getByText(OFFER)).toBeTruthy();

    fireEvent.click(screen.getByRole('button', { name: button }));
    await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(next));
    expect(answers()).toEqual([answer]);
    expect(screen.queryByText(OFFER)).toBeNull();
    await fail();
    expect(screen.queryByText(OFFER)).toBeNull();
    expect(await KeyValueStore.getItem('showCheckoutChatTooltip')).toBe('false');
  },
);
