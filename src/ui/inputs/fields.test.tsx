/*
 * Runs the input components inside a working form and checks what a user sees and what the form
 * submits. `renderForm` mounts `Screen`, which creates the form, passes its control and errors to
 * the `draw` callback and adds a Save button. A test then types, pastes or clicks, calls `save`,
 * and looks at the returned spy or at the error on the screen. The spy is reached only when the
 * rules of the form pass, so a call to it also proves that the value was accepted. One test calls
 * `useFormField` directly, without a component.
 */
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Profiler, type ReactNode, useState } from 'react';
import { type Control, type FieldErrors, useForm } from 'react-hook-form';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { testStore } from '@/testing/store';
import { GlobalButton } from '@/ui/buttons/GlobalButton';
import { InputDateTimePicker } from './InputDateTimePicker';
import { InputEmail } from './InputEmail';
import { InputPhoneNumber } from './InputPhoneNumber';
import { InputPostalCode } from './InputPostalCode';
import { InputSelect } from './InputSelect';
import { InputText } from './InputText';
import { SelectOptions } from './SelectOptions';
import { useFormField } from './useFormField';
import { validatePhoneNumber } from './validatePhoneNumber';

/**
 * `unknown` because the tests keep different kinds of values under this one name: text, a date,
 * and a list of thirty names.
 */
interface Values {
  field?: unknown;
}
type Form = { control: Control<Values>; errors: FieldErrors<Values> };

/**
 * `SafeAreaProvider` draws its children only once it knows the insets. Nothing measures them in a
 * test, so they are given from the start.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

interface ScreenProps {
  draw: (form: Form) => ReactNode;
  field: unknown;
  onSubmit: (field: unknown) => void;
}

function Screen({ draw, field, onSubmit }: ScreenProps) {
  // Reading `formState.errors` during render is what subscribes this component to errors. Without
  // that, a failed submit would not draw the fields again with their messages.
  const { control, formState, handleSubmit } = useForm<Values>({ defaultValues: { field } });
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      {draw({ control, errors: formState.errors })}
      <GlobalButton onPress={handleSubmit((values) => onSubmit(values.field))} title="Save" />
    </SafeAreaProvider>
  );
}

/** Renders a form with one field. Returns a spy that gets the field's value on submit. */
function renderForm(draw: (form: Form) => ReactNode, field?: unknown) {
  const submitted = vi.fn();
  render(
    <Provider store={testStore().store}>
      <Screen draw={draw} field={field} onSubmit={submitted} />
    </Provider>,
  );
  return submitted;
}

/**
 * The form validates asynchronously, so an error may not be there yet when the click resolves.
 * Tests that expect one wait for it with `findByText` or `waitFor`.
 */
const save = () => userEvent.click(screen.getByRole('button', { name: 'Save' }));

test('an email field removes spaces and suggests a correction for a mistyped domain', async () => {
  const submitted = renderForm((form) => <InputEmail {...form} name="field" />);
  const entry = screen.getByLabelText('Email input');
  // The leading space is part of the test: the value submitted below has none.
  await userEvent.type(entry, ' ann @mail.con');
  await userEvent.tab();
  expect(screen.getByText('Did you mean ann@mail.com')).toBeTruthy();

  // The suggestion is only a hint. It neither blocks the submit nor changes the value, which still
  // ends in ".con".
  await save();
  expect(submitted).toHaveBeenCalledWith('ann@mail.con');

  await userEvent.type(entry, '{Backspace}m');
  await userEvent.tab();
  expect(screen.queryByText(/Did you mean/)).toBeNull();
});

test('an optional email address is only checked for its format', async () => {
  // The field gets a `required` rule together with `required={false}`. The empty submit below must
  // succeed, so the prop has to win over the rule.
  const submitted = renderForm((form) => (
    <InputEmail {...form} name="field" required={false} rules={{ required: 'Never shown' }} />
  ));
  await save();
  expect(submitted).toHaveBeenCalled();

  await userEvent.type(screen.getByLabelText('Email input'), 'ann');
  await save();
  expect(await screen.findByText('Invalid email format')).toBeTruthy();
});

test('a phone number is shown formatted and can be edited that way', async () => {
  const submitted = renderForm((form) => <InputPhoneNumber {...form} name="field" />);
  const entry = screen.getByLabelText<HTMLInputElement>('Phone Number');
  await userEvent.type(entry, '5552345678');
  // The entry shows the formatted number, while the form holds the ten bare digits, as the submit
  // below shows.
  expect(entry.value).toBe('(555) 234-5678');
  await save();
  expect(submitted).toHaveBeenLastCalledWith('5552345678');

  // Deletes the 8 at the end. The nine digits left must be formatted again, not cleared or
  // restored.
  await userEvent.type(entry, '{Backspace}');
  expect(entry.value).toBe('(555) 234-567');
  await save();
  expect(await screen.findByText('Invalid phone number')).toBeTruthy();
  // Still the one call from the first save: the incomplete number never got to the spy.
  expect(submitted).toHaveBeenCalledTimes(1);
});

// The rows cover a country code with and without a plus sign, several separators, a space at the
// end and trailing letters. All of them must come down to the same ten digits.
test.each([
  '+15552345678',
  '+1 555-234-5678',
  '+1 (555) 234-5678',
  '1 555 234 5678',
  '555.234.5678 ',
  '(555) 234-5678 ext',
])(
  'a phone number is stored without a country code when it is typed or pasted as "%s"',
  async (text) => {
    const submitted = renderForm((form) => (
      <InputPhoneNumber
        {...form}
        name="field"
        rules={{ validate: (value) => validatePhoneNumber(String(value)) }}
      />
    ));
    const entry = screen.getByLabelText<HTMLInputElement>('Phone Number');
    // Pasting and typing are both tried because a paste delivers the text at once and typing one
    // character at a time. `paste` takes no element: it goes to the focused one, and `clear` has
    // just focused the entry. `bind` fixes the entry for `type`, so that both can be called with
    // the text alone.
    for (const enter of [userEvent.paste, userEvent.type.bind(null, entry)]) {
      await userEvent.clear(entry);
      await enter(text);
      expect(entry.value).toBe('(555) 234-5678');
      // The number is complete, so an eleventh digit must be ignored instead of pushing another
      // one out.
      await userEvent.type(entry, '9');
      expect(entry.value).toBe('(555) 234-5678');
      await save();
      // Both rounds of the loop save the same form, so only the last call belongs to this round.
      expect(submitted).toHaveBeenLastCalledWith('5552345678');
    }
  },
);

test.each([
  ['', 'Zip is required'],
  ['8030', 'Invalid Zip'],
])('rejects the postal code "%s": %s', async (typed, message) => {
  const submitted = renderForm((form) => <InputPostalCode {...form} name="field" />);
  // The row with the empty text leaves the field untouched, which tests the rule for a missing
  // value.
  if (typed) await userEvent.type(screen.getByLabelText('Zip Code input'), typed);
  await save();
  // Wait for the message first. Checked straight after the click, the spy could be uncalled merely
  // because validation had not finished.
  expect(await screen.findByText(message)).toBeTruthy();
  expect(submitted).not.toHaveBeenCalled();
});

test('a text field applies `onChangeReplace` and stops at `maxLength`', async () => {
  const submitted = renderForm((form) => (
    <InputText
      {...form}
      maxLength={4}
      name="field"
      onChangeReplace={(text) => text.toUpperCase()}
      placeholderLabel="Code"
      showCharacterCount
    />
  ));
  expect(screen.getByText('0/4')).toBeTruthy();
  // Five letters for a limit of four: the last "s" is dropped, the counter stops at 4/4 and the
  // form gets "TENT".
  await userEvent.type(screen.getByLabelText('Code'), 'tents');
  expect(screen.getByText('4/4')).toBeTruthy();
  await save();
  expect(submitted).toHaveBeenCalledWith('TENT');
});

test.each([
  ['submits a text area that has `onSubmitEditing`', true],
  ['starts a new line in any other text area', false],
])('the return key %s', (_, hasNext) => {
  const next = vi.fn();
  renderForm((form) => (
    <InputText
      {...form}
      isTextAreaBox
      name="field"
      onSubmitEditing={hasNext ? next : undefined}
      placeholderLabel="Message"
    />
  ));
  // False if the default action, which adds a line, was prevented.
  const addsLine = fireEvent.keyDown(screen.getByLabelText('Message'), { key: 'Enter' });
  // With a handler, the key must call it once and add no line. Without one, the default action
  // must go ahead.
  expect(addsLine).toBe(!hasNext);
  expect(next).toHaveBeenCalledTimes(hasNext ? 1 : 0);
});

test('typing in a form of thirty fields loses no characters, and renders only one field', async () => {
  // Collects the label of a field each time its `Profiler` reports a render.
  const drawn: string[] = [];
  const labels = Array.from({ length: 30 }, (_, index) => `Name ${index + 1}`);
  const submitted = renderForm(
    (form) =>
      labels.map((label, index) => (
        <Profiler id={label} key={label} onRender={(id) => drawn.push(id)}>
          <InputText {...form} name={`field.${index}` as 'field'} placeholderLabel={label} />
        </Profiler>
      )),
    [],
  );
  // Without a delay the keys follow each other with no timer in between, which also keeps thirty
  // fields quick to fill.
  const typist = userEvent.setup({ delay: null });
  for (const label of labels) {
    await typist.click(screen.getByLabelText(label));
    // Emptied after the click, because moving the focus may also render the field that was left.
    // Only renders caused by typing should count.
    drawn.length = 0;
    await typist.keyboard(label);
    // A field renders many times while its label is typed. The set reduces these to one entry, so
    // any second entry would be another field that rendered needlessly.
    expect([...new Set(drawn)]).toEqual([label]);
  }
  await save();
  // Names such as `field.0` and `field.1` address the items of a list, so the form submits one
  // array in the order of the labels.
  expect(submitted).toHaveBeenCalledWith(labels);
});

test('the label moves back into a field that the form has reset', () => {
  // Form and field share one hook here, so that the test can call `reset` as well as the functions
  // of the field.
  const { result } = renderHook(() => {
    const { control, reset } = useForm({ defaultValues: { field: '' } });
    return { ...useFormField({ control, name: 'field' }), reset };
  });
  act(() => void result.current.change('Ana'));
  // Needs an `act` of its own after `change`. `leave` uses the value of the last render, so within
  // the same `act` it would still see an empty field and set "Empty".
  act(() => void result.current.leave());
  expect(result.current.labelState).toBe('Active');
  act(() => void result.current.reset());
  // The reset changes the value but not the stored `state`, which is still "Active". The label is
  // right because `labelState` is worked out from the empty value.
  expect(result.current.labelState).toBe('Empty');
});

test('submitting moves the focus to the first field with an error, which refers to its error', async () => {
  renderForm((form) => (
    <InputText {...form} name="field" placeholderLabel="Name" rules={{ required: 'Needed' }} />
  ));
  await save();
  const entry = screen.getByLabelText('Name');
  // The form moves the focus only after validation has failed, hence the wait.
  await waitFor(() => expect(document.activeElement).toBe(entry));
  expect(entry.getAttribute('aria-invalid')).toBe('true');
  // Follows the reference as a screen reader would: from the entry to the element with that id,
  // whose text must be the error.
  const reason = document.getElementById(entry.getAttribute('aria-describedby') ?? '');
  expect(reason?.textContent).toBe('Needed');
});

test('a select field shows the name of its value and stores the value of the new option', async () => {
  const chosen = vi.fn();
  const submitted = renderForm(
    (form) => (
      <InputSelect
        {...form}
        name="field"
        onSelectionChange={chosen}
        options={SelectOptions.states}
        placeholderLabel="State"
      />
    ),
    'AE',
  );
  // The form holds "AE", but the button is named after the label of an option with that value. The
  // click opens the list.
  fireEvent.click(screen.getByRole('button', { name: 'State, Armed Forces Africa' }));
  // Four options count as selected for the one stored value, so options may share a value. The
  // pattern does not match "option is not selected".
  expect(screen.getAllByLabelText(/option is selected$/)).toHaveLength(4);

  fireEvent.click(screen.getByLabelText('Colorado option is not selected'));
  // The callback gets the value "CO", not the label "Colorado".
  expect(chosen).toHaveBeenCalledWith('CO');
  await save();
  expect(submitted).toHaveBeenCalledWith('CO');
});

test('a select field shows a value without an option as it is', () => {
  renderForm((form) => <InputSelect {...form} name="field" options={SelectOptions.days} />, '7');
  expect(screen.getByRole('button', { name: /7$/ })).toBeTruthy();
});

/**
 * Holds the chosen date in state, since the picker is given its date by the parent and reports a
 * new one through `onDateChange`.
 */
function DateField(form: Form) {
  // Months count from 0, so this is January 31 at 9:30. That is earlier than the minimum at 23:00
  // on the same day, which makes the test show that limits apply to whole days.
  const [date, setDate] = useState(new Date(2025, 0, 31, 9, 30));
  return (
    <InputDateTimePicker
      {...form}
      chosenDate={date}
      maximumDate={new Date(2025, 1, 20, 0, 0)}
      minimumDate={new Date(2025, 0, 31, 23, 0)}
      name="field"
      onDateChange={setDate}
    />
  );
}

test('a date field offers only days within its limits and keeps the time of day', async () => {
  const submitted = renderForm((form) => <DateField {...form} />);
  const isOff = (name: string) =>
    screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true';

  // All of December lies before the minimum, so there is nothing to go back to.
  expect(isOff('Previous month')).toBe(true);
  expect(isOff('Thursday, January 30, 2025')).toBe(true);
  expect(isOff('Friday, January 31, 2025')).toBe(false);
  await userEvent.click(screen.getByRole('button', { name: 'Next month' }));
  // The maximum is midnight at the start of February 20, yet that day must still be offered.
  expect(isOff('Thursday, February 20, 2025')).toBe(false);
  expect(isOff('Friday, February 21, 2025')).toBe(true);

  await userEvent.click(screen.getByRole('button', { name: 'Monday, February 3, 2025' }));
  await save();
  // The day comes from the click and 9:30 from the date chosen before.
  expect(submitted).toHaveBeenCalledWith(new Date(2025, 1, 3, 9, 30));
});
