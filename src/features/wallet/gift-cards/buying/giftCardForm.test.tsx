/*
 * Draws the product's gift card form with a real products reducer, to test what depends on its
 * surroundings. The tests cover the clock passing midnight, two tabs that share one stored card,
 * and the bar that iOS shows above the keyboard.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { ProductIdContextProvider } from '@/features/products/ProductIdContext';
import { productsReducer } from '@/features/products/state/slice';
import { testStore } from '@/testing/store';
import { ProductGiftCardForm } from './ProductGiftCardForm';

const Tabs = createBottomTabNavigator();
/**
 * Both tabs use this page with the same product id, so they read and write the same selections.
 */
const Page = () => (
  <ProductIdContextProvider id="GiftCard">
    <ProductGiftCardForm />
  </ProductIdContextProvider>
);

/**
 * Kept because a test overwrites it. The original must be back before the next test, even after a
 * failure.
 */
const { OS } = Platform;

afterEach(() => {
  vi.useRealTimers();
  Platform.OS = OS;
});

test('sends the card on the new day if the page stays open over midnight', () => {
  // Only Date is faked, so timers keep running normally. Months count from 0, so 6 is July.
  vi.useFakeTimers({ now: new Date(2027, 6, 14, 23, 58), toFake: ['Date'] });
  const { store } = testStore({ products: productsReducer });
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  screen.getByText('July 14, 2027 (today)');
  vi.setSystemTime(new Date(2027, 6, 15, 0, 2));
  // The form learns of the new day when the page becomes visible again, not from the clock alone.
  // The void keeps act from receiving the event's boolean result.
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  screen.getByText('July 15, 2027 (today)');
});

// The second address is incomplete. It must be shared as well, because changes are stored before
// they are valid.
test.each(['nora@quorvel.example', 'nora@quorvel'])(
  'shows the recipient "%s" on both tabs that have the same card open',
  (address) => {
    const { store } = testStore({ products: productsReducer });
    const navigation = createNavigationContainerRef();
    // With lazy off, both tabs are drawn at the start, so there are two forms to compare.
    render(
      <Provider store={store}>
        <NavigationContainer ref={navigation}>
          <Tabs.Navigator screenOptions={{ lazy: false }}>
            <Tabs.Screen component={Page} name="Discover" />
            <Tabs.Screen component={Page} name="Cart" />
          </Tabs.Navigator>
        </NavigationContainer>
      </Provider>,
    );
    // An inexact match also finds a field whose label has further text.
    const recipients = () =>
      screen.getAllByLabelText<HTMLInputElement>('Recipient E-mail* input', { exact: false });
    act(() => navigation.navigate('Cart' as never));
    const [first, second] = recipients();
    // Typed on the second tab, so the first one can only get it through the store.
    fireEvent.change(second as HTMLElement, { target: { value: address } });
    act(() => navigation.navigate('Discover' as never));
    expect([first?.value, second?.value]).toEqual([address, address]);
  },
);

test('on iOS, the bar above the keyboard leads from the email address to the message', () => {
  // Set before drawing, because the bar depends on the platform.
  Platform.OS = 'ios';
  const { store } = testStore({ products: productsReducer });
  render(
    <Provider store={store}>
      <Page />
    </Provider>,
  );
  fireEvent.click(screen.getByText('next'));
  expect(document.activeElement).toBe(screen.getByLabelText(/^Gift Message/));
});
