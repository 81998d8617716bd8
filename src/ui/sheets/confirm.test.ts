/*
 * Checks that `confirm` runs its action when the button is pressed, but not after `changeShopper`.
 */
import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { changeShopper } from '@/core/store/shopperChange';
import { confirm } from './confirm';

test('an answer counts only if no other shopper has signed in since the question', () => {
  const remove = vi.fn();
  const press = () => fireEvent.click(screen.getByText('Delete'));
  confirm('Please Confirm', 'Delete this list?', 'Delete', remove);
  press();
  expect(remove).toHaveBeenCalledOnce();
  confirm('Please Confirm', 'Delete this list?', 'Delete', remove);
  changeShopper();
  // The dialog is still there to be pressed, but the count stays at one from the first question.
  press();
  expect(remove).toHaveBeenCalledOnce();
});
