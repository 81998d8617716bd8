/*
 * Runs the checkbox in a real form, so that each click has to pass through the form's value before
 * the label changes.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useForm } from 'react-hook-form';
import { expect, test } from 'vitest';
import { InputCheckbox } from './InputCheckbox';

function OptIn() {
  const { control, formState } = useForm({ defaultValues: { optin: false } });
  return <InputCheckbox control={control} errors={formState.errors} label="News" name="optin" />;
}

test('the checkbox’s label contains its state', async () => {
  render(<OptIn />);
  // Each lookup is a check too, as `getByLabelText` throws if nothing matches.
  await userEvent.click(screen.getByLabelText('News checkbox is unchecked'));
  await userEvent.click(screen.getByLabelText('News checkbox is checked'));
  expect(screen.getByLabelText('News checkbox is unchecked')).toBeTruthy();
});
