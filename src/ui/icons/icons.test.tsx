import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { Icons, selectIcon } from './Icons';

const drawn = (icon: ReactNode) => {
  const { container, unmount } = render(icon);
  const { innerHTML } = container;
  unmount();
  return innerHTML;
};

test.each([
  ['truck', <Icons.Truck key="icon" color="#123456" />],
  ['arrowRight', <Icons.ArrowRight key="icon" color="#123456" size={36} />],
  ['chevron', <Icons.Chevron key="icon" color="#123456" direction="right" />],
  ['alertTriangleProp65', <Icons.AlertTriangleProp65 key="icon" />],
  ['Truck', <Icons.Box key="icon" color="#123456" />],
  ['toString', <Icons.Box key="icon" color="#123456" />],
  [undefined, <Icons.Box key="icon" color="#123456" />],
])('the icon name %s', (name, icon) => {
  expect(drawn(selectIcon(name, '#123456'))).toBe(drawn(icon));
});

test('the null name gives no icon', () => {
  expect(selectIcon(null, '#123456')).toBeNull();
});

test('a corner arrow turns a corner or draws nothing', () => {
  const paths = (icon: ReactNode) => drawn(icon).split('<path').length - 1;
  expect(paths(<Icons.CornerArrow />)).toBe(2);
  expect(paths(<Icons.CornerArrow firstDirection="left" secondDirection="down" />)).toBe(2);
  expect(paths(<Icons.CornerArrow firstDirection="up" secondDirection="down" />)).toBe(0);
});

test('a card mark is found by its lower-case code; any other code gives the grey card', () => {
  const card = (cardType?: string) => drawn(<Icons.CreditCards cardType={cardType} />);
  const grey = card();
  for (const code of ['', 'VISA', 'american express', 'constructor']) expect(card(code)).toBe(grey);
  expect(card('visa')).not.toBe(grey);
  expect(card('mc')).toBe(card('mastercard'));
});
