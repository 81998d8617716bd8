/*
 * Tests that each answer to the review prompt closes it, runs the callback only for a thumbs-down,
 * and is sent on with its time. A small store around the real reducer notes the argument of each
 * `setAppReviewPromptDate` action that has finished.
 */
import { configureStore, type UnknownAction } from '@reduxjs/toolkit';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { testSandbox } from '@/testing/sandbox';
import { StoreReviewAlertModal } from './StoreReviewAlertModal';
import { displayReviewPrompt, storeReviewReducer } from './slice';

const answers: unknown[] = [];
const callback = vi.fn();
let store: ReturnType<typeof makeStore>;

/** Keeps the answers that have been sent. */
const makeStore = () =>
  configureStore({
    reducer: (
      state: { storeReview: ReturnType<typeof storeReviewReducer> } | undefined,
      action,
    ) => {
      // Ignores the pending action, so one answer counts once. A rejected one counts too, because
      // the test is about what was sent and not whether it was accepted.
      if (/^setAppReviewPromptDate.(fulfilled|rejected)$/.test(action.type)) {
        answers.push((action as UnknownAction & { meta: { arg: string } }).meta.arg);
      }
      return { storeReview: storeReviewReducer(state?.storeReview, action) };
    },
    // The prompt's state and action contain a function, which the default check would report as
    // not serializable.
    middleware: (getDefault) => getDefault({ serializableCheck: false }),
  });

testSandbox();

beforeEach(() => {
  answers.length = 0;
  callback.mockClear();
  store = makeStore();
  store.dispatch(displayReviewPrompt({ actionCallback: callback }));
  render(
    <Provider store={store}>
      <StoreReviewAlertModal callback={callback} />
    </Provider>,
  );
});

test.each([
  ['thumbs down', 'thumbsDown', 1],
  ['thumbs up', 'thumbsUp', 0],
  ['close', 'noAction', 0],
])('%s is remembered as %s with its time', async (label, action, calls) => {
  fireEvent.click(screen.getByLabelText(label));
  // The prompt closes within the click, whereas the answer arrives later and has to be awaited.
  expect(store.getState().storeReview.shouldShow).toBe(false);
  expect(callback).toHaveBeenCalledTimes(calls);
  await waitFor(() => expect(answers).toHaveLength(1));
  // The answer's name and its time are joined by '|'. The time has whole seconds and a numeric
  // offset such as +02:00, so a 'Z' or milliseconds would fail.
  expect(answers).toEqual([
    expect.stringMatching(
      new RegExp(`^${action}\\|\\d{4}-\\d\\d-\\d\\dT[\\d:]{8}[+-]\\d\\d:\\d\\d$`),
    ),
  ]);
});
