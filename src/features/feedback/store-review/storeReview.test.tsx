/*
 * Renders the modal in a sandbox, opens it through the store, clicks one of three answers and
 * checks what is left in the store and what was requested.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { selectAccountInfo } from '@/api/account/selectors';
import { drawFor } from '@/testing/customer';
import { testSandbox } from '@/testing/sandbox';
import { StoreReviewAlertModal } from './StoreReviewAlertModal';
import { displayReviewPrompt } from './slice';

testSandbox();

test.each([
  ['thumbs down', 'thumbsDown', 1],
  ['thumbs up', 'thumbsUp', 0],
  ['close', 'noAction', 0],
])('stores the answer "%s" as %s with the current time', async (label, action, calls) => {
  const callback = vi.fn();
  const { store, asked, rest } = await drawFor({}, <StoreReviewAlertModal callback={callback} />);
  store.dispatch(displayReviewPrompt({ actionCallback: callback }));
  fireEvent.click(screen.getByLabelText(label));
  // Nothing is awaited after the click, so the prompt must close and the account must change
  // before the request is answered.
  expect(store.getState().storeReview.shouldShow).toBe(false);
  expect(callback).toHaveBeenCalledTimes(calls);
  expect(asked()).toEqual(['setAppReviewPromptDate']);
  // The stored text is the action, a bar and a time to the second with a numeric offset such as
  // +02:00. Milliseconds or a final Z would fail.
  expect(selectAccountInfo(store.getState())?.appReviewPromptDate).toMatch(
    new RegExp(`^${action}\\|\\d{4}-\\d\\d-\\d\\dT[\\d:]{8}[+-]\\d\\d:\\d\\d$`),
  );
  await act(rest);
});
