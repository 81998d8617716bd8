/*
 * Checks when `submitOnce` asks the shopper, sends again or reports doubt. The texts differ
 * between tests because the module remembers doubtful ones by their hash, and an entry left by one
 * test would affect the next.
 */
import { expect, test, vi } from 'vitest';
import { HttpErrorResponseModel } from '@/core/errors/requestError';
import { changeShopper } from '@/core/store/shopperChange';
import { SystemAlert } from '@/platform/alerts';
import { submitOnce } from './submitOnce';

/**
 * Answers the alert at once by pressing the button with this label. A label that no button has
 * would leave `submitOnce` waiting forever.
 */
const choose = (label: string) =>
  vi
    .spyOn(SystemAlert, 'show')
    .mockImplementation((_title, _message, buttons) =>
      buttons?.find(({ text }) => text === label)?.onPress?.(),
    );

test('asks before it sends a text again that may have arrived', async () => {
  const received: string[] = [];
  let isLost = true;
  const send = async () => {
    received.push('How heavy is it?');
    // Without a status the result isn't a refusal, so the text stays in doubt.
    return isLost ? { error: HttpErrorResponseModel() } : { data: {}, status: 201 };
  };
  const submit = () => submitOnce({ question: 'How heavy is it?' }, send);
  expect((await submit()).error?.messageFromData).toContain('could not confirm');

  isLost = false;
  const alert = choose('Cancel');
  expect((await submit()).error?.messageFromData).toContain('could not confirm');
  expect(received).toHaveLength(1);
  choose('Send Again');
  expect((await submit()).error).toBeUndefined();
  expect(received).toHaveLength(2);

  alert.mockClear();
  await submit();
  // The successful second sending removed the doubt, so the same text counts as new.
  expect(alert).not.toHaveBeenCalled();
});

test('doesn’t send a text again if another shopper answers the question', async () => {
  const send = vi.fn(async () => ({ error: HttpErrorResponseModel() }));
  const submit = () => submitOnce({ question: 'Is it loud?' }, send);
  await submit();
  // The shopper changes while the question is open, so `hasLeft` is false before it and true after
  // it.
  choose('Send Again').mockImplementationOnce((_title, _message, buttons) => {
    changeShopper();
    buttons?.find(({ text }) => text === 'Send Again')?.onPress?.();
  });
  expect((await submit()).error?.messageFromData).toContain('could not confirm');
  expect(send).toHaveBeenCalledOnce();
});

test('recognizes a text that has arrived, even if another attempt was refused for another reason', async () => {
  const refuse = (status: number, message: string) => ({
    status,
    error: HttpErrorResponseModel({ status, raw: { data: { message } } }),
  });
  // The lost answer creates the doubt, the 429 leaves it in place, and so the 409 can still be
  // recognized as proof of arrival.
  const answers = [
    { error: HttpErrorResponseModel() },
    refuse(429, 'Too many requests.'),
    refuse(409, 'You already reviewed this product.'),
  ];
  const submit = () =>
    submitOnce(
      { review: 'Great tent' },
      async () => answers.shift() ?? {},
      (refusal) => refusal.includes('already reviewed'),
    );
  await submit();
  expect((await submit()).error?.messageFromData).toBe('Too many requests.');
  expect((await submit()).error).toBeUndefined();
});
