/*
 * Checks how statement files are saved, shown, found again and deleted, with `Files.open` replaced
 * so that no viewer starts. The tests use different dates, so a file kept by the first is not
 * mistaken for one of the second.
 */
import { expect, test, vi } from 'vitest';
import { Files } from '@/platform/files';
import { deleteStatements, openSavedStatement, saveAndOpenStatement } from './statementFile';

const statement = { customerId: 'casey', cardId: 'card', statementDate: '2026-12-05' };

test('opens only one viewer at a time', async () => {
  // Ends the pretended viewing. It does nothing until `open` has run and put its `resolve` here,
  // hence the `waitFor` before each call.
  let close = () => {};
  const open = vi.spyOn(Files, 'open').mockImplementation(
    () =>
      new Promise((resolve) => {
        close = resolve;
      }),
  );
  const shown = saveAndOpenStatement(statement, 'JVBERg==');
  await vi.waitFor(() => expect(open).toHaveBeenCalledOnce());
  // True although no second viewer opens: the result says whether the file was found, not whether
  // it was shown.
  expect(await openSavedStatement(statement)).toBe(true);
  expect(open).toHaveBeenCalledOnce();
  close();
  await shown;
  const shownAgain = openSavedStatement(statement);
  await vi.waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  close();
  await shownAgain;
});

test('copies statements to the downloads under a short name, and reopens them only for their owner', async () => {
  vi.spyOn(Files, 'open').mockResolvedValue();
  globalThis.__reports = [];
  const casey = { ...statement, statementDate: '2026-11-05' };
  await saveAndOpenStatement(casey, 'JVBERg==');
  expect(globalThis.__reports).toEqual([
    { service: 'files', call: 'copyToDownloads', details: ['statement_2026-11-05.pdf'] },
  ]);
  expect(await openSavedStatement({ ...casey, customerId: 'parker' })).toBe(false);
  expect(await openSavedStatement({ ...casey, cardId: 'other' })).toBe(false);
  expect(await openSavedStatement(casey)).toBe(true);
  await deleteStatements();
  expect(await openSavedStatement(casey)).toBe(false);
});
