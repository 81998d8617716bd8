import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { beginSession } from '@/core/store/session';
import { confirm } from './confirm';

test('only the shopper who was asked can say yes', () => {
  const remove = vi.fn();
  const press = () => fireEvent.click(screen.getByText('Delete'));
  confirm('Please Confirm', 'Delete this list?', 'Delete', remove);
  press();
  expect(remove).toHaveBeenCalledOnce();
  confirm('Please Confirm', 'Delete this list?', 'Delete', remove);
  beginSession();
  press();
  expect(remove).toHaveBeenCalledOnce();
});
