import { fireEvent, render, screen } from '@testing-library/react';
import { Pressable, ScrollView, Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { PullToRefresh } from './PullToRefresh';

test('after a pull, the next press beside the list works', () => {
  const onRefresh = vi.fn();
  const onPress = vi.fn();
  render(
    <>
      <PullToRefresh color="red" onRefresh={onRefresh} refreshing={false}>
        <ScrollView>
          <Text>Tents</Text>
        </ScrollView>
      </PullToRefresh>
      <Pressable onPress={onPress}>
        <Text>Checkout</Text>
      </Pressable>
    </>,
  );
  const list = screen.getByText('Tents');
  fireEvent.mouseDown(list, { buttons: 1, clientX: 0, clientY: 0 });
  fireEvent.mouseMove(list, { buttons: 1, clientX: 0, clientY: 10 });
  fireEvent.mouseMove(list, { buttons: 1, clientX: 0, clientY: 300 });
  fireEvent.mouseUp(list);
  fireEvent.click(list);
  expect(onRefresh).toHaveBeenCalledOnce();

  const button = screen.getByText('Checkout');
  fireEvent.mouseDown(button, { buttons: 1, clientX: 0, clientY: 500 });
  fireEvent.mouseUp(button);
  fireEvent.click(button);
  expect(onPress).toHaveBeenCalledOnce();
  expect(onRefresh).toHaveBeenCalledOnce();
});
