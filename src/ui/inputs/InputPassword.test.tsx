/*
 * Tests the password field in a real form whose button only triggers validation. A new password
 * has to meet the strength rules, while an existing one just has to be present.
 */
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useForm } from 'react-hook-form';
import { expect, test } from 'vitest';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputPassword } from './InputPassword';

function Form({ validateRequirements = false }) {
  // `trigger` runs the rules and fills `errors` without a submit handler.
  const { control, formState, trigger } = useForm<{ password: string }>();
  return (
    <>
      <InputPassword
        control={control}
        errors={formState.errors}
        validateRequirements={validateRequirements}
      />
      <GlobalButton onPress={() => trigger()} title="Save" />
    </>
  );
}

const save = () => userEvent.click(screen.getByRole('button', { name: 'Save' }));
const entry = () => screen.getByLabelText<HTMLInputElement>('Password input');

// "Abc!123" has only 7 characters, "Abcdefg1" has no special character and "abcdef1!" no capital
// letter. "Abcdef1!" has 8 characters and all of these, so the usual hint is shown and not an
// error.
test.each([
  ['Abc!123', 'Must be at least 8 characters'],
  ['Abcdefg1', /^Must contain at least one/],
  ['abcdef1!', /^Must contain at least one/],
  ['Abcdef1!', 'min. 8 characters'],
])('a new password %s shows "%s"', async (password, answer) => {
  render(<Form validateRequirements />);
  await userEvent.type(entry(), password);
  await save();
  expect(await screen.findByText(answer)).toBeTruthy();
});

test('an existing password is required but not checked for strength, and can be shown', async () => {
  render(<Form />);
  await save();
  expect(await screen.findByText('Password is required')).toBeTruthy();
  // One character is enough to replace the error with the hint, because `validateRequirements` is
  // false here.
  await userEvent.type(entry(), 'x');
  await save();
  expect(await screen.findByText('min. 8 characters')).toBeTruthy();
  expect(entry().type).toBe('password');
  await userEvent.click(screen.getByLabelText('Show Password'));
  expect(entry().type).toBe('text');
});
