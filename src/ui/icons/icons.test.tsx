/*
 * Checks icon selection, corner arrows and card logos by rendering elements to HTML and comparing
 * the strings or counting paths. No markup is stored, so a redrawn icon still passes as long as
 * both sides of a comparison change together.
 */
import { render } from '@testing-library/react';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { Icons, selectIcon } from './Icons';

/**
 * The HTML must be read before `unmount`, which empties the container. Unmounting lets one test
 * draw several icons without leaving them in the document.
 */
const drawn = (icon: ReactNode) => {
  const { container, unmount } = render(icon);
  const { innerHTML } = container;
  unmount();
  return innerHTML;
};

// Names are case-sensitive, so `Truck` gives the box. `toString` guards against a plain object
// lookup, which would find the inherited method.
test.each([
  ['truck', <Icons.Truck key="icon" color="#123456" />],
  ['arrowRight', <Icons.ArrowRight key="icon" color="#123456" size={36} />],
  ['chevron', <Icons.Chevron key="icon" color="#123456" direction="right" />],
  ['alertTriangleProp65', <Icons.AlertTriangleProp65 key="icon" />],
  ['Truck', <Icons.Box key="icon" color="#123456" />],
  ['toString', <Icons.Box key="icon" color="#123456" />],
  [undefined, <Icons.Box key="icon" color="#123456" />],
])('draws the icon named %s, or a box if there is none', (name, icon) => {
  expect(drawn(selectIcon(name, '#123456'))).toBe(drawn(icon));
});

test('draws no icon for null', () => {
  // Unlike undefined, which gives the box in the table above.
  expect(selectIcon(null, '#123456')).toBeNull();
});

test('a corner arrow draws nothing if its directions do not form a corner', () => {
  // Splitting at each opening tag gives one piece more than there are paths, hence the minus 1.
  const paths = (icon: ReactNode) => drawn(icon).split('<path').length - 1;
  expect(paths(<Icons.CornerArrow />)).toBe(2);
  expect(paths(<Icons.CornerArrow firstDirection="left" secondDirection="down" />)).toBe(2);
  expect(paths(<Icons.CornerArrow firstDirection="up" secondDirection="down" />)).toBe(0);
});

test('shows a card’s logo for a lower-case code, and a gray card for any other code', () => {
  const card = (cardType?: string) => drawn(<Icons.CreditCards cardType={cardType} />);
  const grey = card();
  // `constructor` is a name that plain objects inherit, so it must not count as a known card.
  for (const code of ['', 'VISA', 'american express', 'constructor']) expect(card(code)).toBe(grey);
  expect(card('visa')).not.toBe(grey);
  expect(card('mc')).toBe(card('mastercard'));
});
