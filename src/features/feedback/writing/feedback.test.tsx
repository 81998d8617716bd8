/*
 * Tests sending feedback, first through the form and then through the operation alone. The form
 * test covers validation, a double tap and the way back to Home for three response statuses. The
 * other test changes the session during a request and checks whether the pending flag and the
 * callbacks survive. Both set up failures in the sandbox by path.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { authenticateUser } from '@/api/auth/authenticateUser';
import { selectToast } from '@/core/messages/toasts';
import { FeedbackScreens } from '@/core/routes';
import { testApp } from '@/testing/app';
import { testSandbox } from '@/testing/sandbox';
import { drawScreens, navigation } from '@/testing/screens';
import { CUSTOMERS, signIn } from '@/testing/session';
import { feedback } from '../../../../sandbox/routes/feedback';
import { FeedbackFormScreen } from './FeedbackFormScreen';
import { submitFeedback } from './operations';
import { selectIsPendingAppFeedback } from './slice';

const sandbox = testSandbox();
const Home = () => <Text>Home</Text>;

test.each([
  ['Thank you for your feedback!', 200],
  ['Error submitting feedback', 400],
  ['We could not confirm that we received this.', 500],
])('sends the feedback once and shows "%s"', async (message, status) => {
  // A status of 200 needs no trouble, because the sandbox then answers as usual.
  if (status > 200) sandbox().trouble({ path: '/v5/review', status, times: 9 });
  const { store, started, rest } = testApp();
  // Home is there so that the form has a screen to go back to.
  drawScreens(store, { Home, [FeedbackScreens.FEEDBACK_FORM]: FeedbackFormScreen });
  act(() => navigation.navigate(FeedbackScreens.FEEDBACK_FORM));

  // The field is still empty, so this click only shows the validation message and starts no
  // request.
  fireEvent.click(screen.getByText('Submit'));
  await vi.waitFor(() => expect(screen.getByText('Text is required')).toBeTruthy());
  expect(started).toEqual([]);

  // Counts the feedback that is already there. If there were 2 entries before and 3 after,
  // `slice(2)` leaves just the new one.
  const said = feedback(sandbox().world).length;
  fireEvent.change(screen.getByLabelText('Leave a comment'), { target: { value: 'Too slow' } });
  fireEvent.click(screen.getByText('Submit'));
  fireEvent.click(screen.getByText('Submit'));
  await vi.waitFor(() => expect(started).toHaveLength(1));
  // The form turns off the way back while the request is pending.
  expect(screen.queryByLabelText('Close')).toBeNull();
  await act(rest);
  expect(started).toHaveLength(1);
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
  expect(selectToast(store.getState())).toMatchObject({ message });
  const answers = feedback(sandbox().world).slice(said);
  // The request also has the app version and the build number, which `objectContaining` lets the
  // test leave out.
  const sent = { platform: 'android', feedback: 'Too slow' };
  expect(answers).toEqual(status > 200 ? [] : [expect.objectContaining(sent)]);
});

test.each([
  ['thanks the shopper even if the session ends meanwhile', authenticateUser, true],
  ['skips the callbacks if another customer has signed in', () => signIn(CUSTOMERS.new), false],
])('%s', async (_, changeSession, isSameShopper) => {
  const { store, rest } = testApp();
  await signIn();
  await rest();
  const tell = vi.fn();
  const arrival = sandbox().trouble({ path: '/v5/review', overtaken: true });
  store.dispatch(
    submitFeedback({ payload: { feedback: 'Too fast' }, onSuccess: tell, onError: tell }),
  );
  // The session has to change while the request is under way, so wait for this before changing it.
  await arrival;
  sandbox().trouble({ path: '/v5/auth/refresh', status: 500, times: 3 });
  await changeSession();
  // Otherwise, the form could be sent again.
  expect(selectIsPendingAppFeedback(store.getState())).toBe(isSameShopper);
  sandbox().clearTrouble();
  await rest();
  // `tell` stands for both callbacks, so a count of 1 also proves that success and failure weren't
  // both reported.
  expect(tell).toHaveBeenCalledTimes(isSameShopper ? 1 : 0);
});
