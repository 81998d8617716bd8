import { expect, test, vi } from 'vitest';
import { Files } from '@/platform/files';
import { openSavedStatement, saveAndOpenStatement } from './statementFile';

const statement = { customerId: 'casey', cardId: 'card', statementDate: '2026-12-05' };

test('a second tap opens no second viewer; after the first has closed, the next one opens', async () => {
  let close = () => {};
  const open = vi.spyOn(Files, 'open').mockImplementation(
    () =>
      new Promise((resolve) => {
        close = resolve;
      }),
  );
  const shown = saveAndOpenStatement(statement, 'JVBERg==');
  await vi.waitFor(() => expect(open).toHaveBeenCalledOnce());
  expect(await openSavedStatement(statement)).toBe(true);
  expect(open).toHaveBeenCalledOnce();
  close();
  await shown;
  openSavedStatement(statement);
  await vi.waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  expect(await openSavedStatement({ ...statement, cardId: 'other' })).toBe(false);
});
