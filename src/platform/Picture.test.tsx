/*
 * Follows one mounted `Picture` through a failed load and a change of address.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { Picture } from './Picture';

test('a placeholder replaces a picture that fails to load, until there is another picture', () => {
  const picture = (uri: string) => (
    <Picture alt="Tent" fallback={{ uri: '/gray.png' }} source={{ uri }} style={{ width: 80 }} />
  );
  // `rerender` keeps the same instance, so the last check proves that an earlier failure doesn't
  // stick to a new address.
  const { rerender } = render(picture('/lost.png'));
  const address = () => screen.getByAltText('Tent').getAttribute('src');
  fireEvent.error(screen.getByAltText('Tent'));
  expect(address()).toBe('/gray.png');
  rerender(picture('/tent.png'));
  expect(address()).toBe('/tent.png');
});
