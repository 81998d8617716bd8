/*
 * Checks that two taps in a row open just the page of the first, because a link navigates only
 * while the lock finds its screen focused.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { testApp } from '@/testing/app';
import { drawScreens, navigation } from '@/testing/screens';
import { useNavigateLock } from './useNavigateLock';

function Page() {
  const navigateLock = useNavigateLock();
  const open = (name: string) => () => navigateLock() && navigation.navigate(name);
  return (
    <>
      <Text onPress={open('Page')}>This page</Text>
      <Text onPress={open('Next')}>Next page</Text>
      <Text onPress={open('Third')}>Third page</Text>
    </>
  );
}

test('opens one page at a time, also after a link that leads to its own page', () => {
  drawScreens(testApp().store, { Page, Next: () => null, Third: () => null });
  // The page is already open, so it stays in front and the lock must still allow the next tap.
  fireEvent.click(screen.getByText('This page'));
  for (const _ of ['first visit', 'second visit']) {
    // Both taps arrive before the next page is drawn.
    act(() => {
      screen.getByText('Next page').click();
      screen.getByText('Third page').click();
    });
    // The first tap moves the focus at once, so the second is refused. Going back allows taps
    // again.
    expect(navigation.getState()?.routes.map(({ name }) => name)).toEqual(['Page', 'Next']);
    act(() => navigation.goBack());
  }
});
