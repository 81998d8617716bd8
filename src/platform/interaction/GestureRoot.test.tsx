import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Pressable, type PressableProps, Text } from 'react-native';
import { beforeEach, expect, test } from 'vitest';
import { GestureRoot } from './GestureRoot';
import { allowNextTapSoon } from './strayTaps';

interface Point {
  x?: number;
  /** Milliseconds after the last tap. */
  after?: number;
}

let now = 0;
beforeEach(() => {
  now += 10_000;
});

function press(
  what: HTMLElement,
  pointerType: string,
  detail: number,
  { x = 0, after = 0 }: Point,
) {
  now += after;
  const at = { clientX: x, clientY: 0, detail, pointerType };
  const down = new PointerEvent('pointerdown', { ...at, bubbles: true });
  Object.defineProperty(down, 'timeStamp', { value: now });
  fireEvent(what, down);
  fireEvent.mouseDown(what, at);
  fireEvent.mouseUp(what, at);
  fireEvent.click(what, at);
}
const tap = (what: HTMLElement, point: Point = {}) => press(what, 'touch', 1, point);

const ROWS = ['Tent', 'Kayak', 'Bike'];

function Rows() {
  const [rows, setRows] = useState(ROWS);
  return rows.map((row) => (
    <Pressable key={row} onPress={() => setRows(rows.filter((other) => other !== row))}>
      <Text>{row}</Text>
    </Pressable>
  ));
}

const rowsLeft = () => ROWS.filter((row) => screen.queryByText(row));

test.each([
  ['at once', 2, {}],
  ['a moment later', 2, { after: 900 }],
  ['with the finger moved slightly', 2, { after: 500, x: 20 }],
  ['at another spot', 1, { after: 100, x: 60 }],
  ['after more than a second', 1, { after: 1100 }],
])('a second tap %s leaves %i of three rows', (_, left, second) => {
  render(<Rows />, { wrapper: GestureRoot });
  tap(screen.getByText('Tent'));
  tap(screen.getByText('Kayak'), second);
  expect(rowsLeft()).toHaveLength(left);
});

test('fast taps press only the first control until the finger pauses', () => {
  render(<Rows />, { wrapper: GestureRoot });
  tap(screen.getByText('Tent'));
  for (let taps = 0; taps < 8; taps++) tap(screen.getByText('Kayak'), { after: 200 });
  expect(rowsLeft()).toEqual(['Kayak', 'Bike']);
  tap(screen.getByText('Kayak'), { after: 500 });
  expect(rowsLeft()).toEqual(['Bike']);
});

function Stepper() {
  const [count, setCount] = useState(1);
  const isFull = count > 3;
  return (
    <>
      <Text>{`${count} tents`}</Text>
      <Pressable onPress={() => setCount(isFull ? 0 : count + 1)}>
        <Text>{isFull ? 'Remove all' : 'One more'}</Text>
      </Pressable>
    </>
  );
}

test('a button reacts to every tap until its action changes', () => {
  render(<Stepper />, { wrapper: GestureRoot });
  const button = screen.getByText('One more');
  for (let taps = 0; taps < 5; taps++) tap(button, { after: 150 });
  expect(screen.getByText('4 tents')).toBeTruthy();
});

function Toggle({ mark }: { mark: (isOn: boolean) => PressableProps }) {
  const [isOn, setIsOn] = useState(false);
  const words = isOn ? 'Hide' : 'Show';
  return <Pressable {...mark(isOn)} aria-label={words} onPress={() => setIsOn(!isOn)} />;
}

test.each([
  ['its state', (isOn: boolean) => ({ 'aria-expanded': isOn })],
  ['an id', () => ({ id: 'toggle' })],
])('a toggle with %s can be switched back at once, although its label has changed', (_, mark) => {
  render(<Toggle mark={mark} />, { wrapper: GestureRoot });
  tap(screen.getByLabelText('Show'));
  tap(screen.getByLabelText('Hide'), { after: 300 });
  expect(screen.getByLabelText('Show')).toBeTruthy();
});

function Pages() {
  const [page, setPage] = useState(5);
  const back = () => {
    allowNextTapSoon();
    setPage(page - 1);
  };
  return <Pressable aria-label={`Back from page ${page}`} key={page} onPress={back} />;
}

test('a double tap on "Back" closes one page, and two slower taps close two', () => {
  render(<Pages />, { wrapper: GestureRoot });
  const back = (after: number) => tap(screen.getByLabelText(/^Back/), { after });
  back(0);
  back(200);
  expect(screen.getByLabelText('Back from page 4')).toBeTruthy();
  back(500);
  back(500);
  expect(screen.getByLabelText('Back from page 2')).toBeTruthy();
});

test('after a scroll, a tap can press a new control at the same spot', () => {
  render(<Rows />, { wrapper: GestureRoot });
  tap(screen.getByText('Tent'));
  fireEvent(screen.getByText('Kayak'), new PointerEvent('pointercancel', { bubbles: true }));
  tap(screen.getByText('Kayak'), { after: 300 });
  expect(rowsLeft()).toEqual(['Bike']);
});

test('a mouse can press one control after another, but not with a double click', () => {
  render(<Rows />, { wrapper: GestureRoot });
  press(screen.getByText('Tent'), 'mouse', 1, {});
  press(screen.getByText('Kayak'), 'mouse', 2, {});
  expect(rowsLeft()).toEqual(['Kayak', 'Bike']);
  press(screen.getByText('Kayak'), 'mouse', 1, {});
  expect(rowsLeft()).toEqual(['Bike']);
});
