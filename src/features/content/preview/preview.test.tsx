/*
 * Follows one editor through the preview sheet and watches the addresses that are requested.
 * Choosing a date must request nothing, Submit must request the homepage for that date, and
 * Disable must request the normal homepage again.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { AdminToolsButtonContainer } from './AdminToolsButtonContainer';

testSandbox();
const press = (name: string) => fireEvent.click(screen.getByText(name));

test('lets only editors preview content, and updates it when they submit', async () => {
  await drawFor({}, <AdminToolsButtonContainer />);
  expect(screen.queryByLabelText('Admin Tools')).toBeNull();

  const { rest } = await drawFor({ canPreviewMobileContent: true }, <AdminToolsButtonContainer />);
  const request = vi.spyOn(XMLHttpRequest.prototype, 'open');
  // Returns the homepage addresses requested since the last call. The spy is cleared on each call,
  // so an assertion never sees requests from an earlier step.
  const asked = () => {
    const pages = request.mock.calls.map(([, address]) => String(address));
    request.mockClear();
    return pages.filter((address) => address.includes('Homepage'));
  };
  const now = Date.now();
  fireEvent.click(screen.getByLabelText('Admin Tools'));
  press('Tomorrow');
  expect(asked()).toEqual([]);
  press('Submit');
  await act(rest);
  const [address = ''] = asked();
  // Reads the digits between a hyphen and a dot. Without a match this is NaN, which fails both
  // checks below.
  const date = Number(/preview.*-(\d+)\./.exec(address)?.[1]);
  // A day has only 23 hours when the clocks change.
  expect(date - now).toBeGreaterThan(22 * 3_600_000);
  expect(date % 1000).toBe(0);

  await vi.waitFor(() => expect(screen.queryByText('Submit')).toBeNull());
  fireEvent.click(screen.getByLabelText('Admin Tools'));
  press('Disable');
  await act(rest);
  expect(asked()).toEqual([expect.stringContaining('/amplience/content/key/Homepage')]);
});
