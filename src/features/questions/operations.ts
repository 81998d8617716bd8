/*
 * Defines the store operations that load questions and send votes, reports and texts. Each gives
 * an API call a type name and options: loads are marked as shared, while whatever is sent is
 * marked as once. Votes and reports pass through `rememberAction`, texts through `submitOnce`.
 * Reports and texts also tell their caller the outcome through callbacks, unless `hasLeft` says
 * that it no longer applies.
 */
import { submitOnce } from '@/api/http/submitOnce';
import { reasonOf } from '@/core/errors/reason';
import type { ServiceResult } from '@/core/errors/requestError';
import { notify, operation, type Request } from '@/core/store/operation';
import { rememberAction } from '@/features/reviews/votes/rememberAction';
import {
  type NewAnswer,
  type NewQuestion,
  type NewReply,
  ProductQuestionsApi,
  type QuestionSearch,
  type QuestionsPage,
} from './api';
import {
  customerQuestionsHeartPressEvent,
  customerQuestionsSubmitQuestionErrorEvent,
  customerQuestionsSubmitReplyErrorEvent,
} from './events';

/** Loads the first page of a product's questions. */
export const getProductQuestions = operation(
  'getProductQuestions',
  (page: QuestionsPage) => ProductQuestionsApi.getProductQuestions(page),
  { shared: true },
);

/**
 * Makes the same API call as `getProductQuestions`, but under its own type, because this page is
 * added to the held questions while a first page replaces them. Build the request with
 * `pageAfter`: a page that skips ahead isn't added.
 */
export const paginateProductQuestions = operation(
  'paginateProductQuestions',
  (page: QuestionsPage) => ProductQuestionsApi.getProductQuestions(page),
  { shared: true },
);

/**
 * The results are held by product id along with their text, which lets the selector ignore those
 * for another text.
 */
export const getProductQuestionSearchResults = operation(
  'getProductQuestionsSearchResults',
  (search: QuestionSearch) => ProductQuestionsApi.getProductQuestionsSearchResults(search),
  { shared: true },
);

export const getProductQuestionById = operation(
  'getProductQuestionById',
  (id: number) => ProductQuestionsApi.getProductQuestionById(id),
  { shared: true },
);

/** Votes, reports and texts are only sent once, even after two quick taps. */
const ONCE = { once: true };

export const upVoteQuestionById = operation(
  'upVoteQuestionById',
  (id: number, tools) =>
    rememberAction(ProductQuestionsApi.upVoteQuestionById(id), id, 'upVote', tools),
  ONCE,
);

export const upVoteAnswerById = operation(
  'upVoteAnswerById',
  (id: number, tools) => {
    // The event follows the response, not the tap. The result has to be returned again, or
    // `rememberAction` would receive undefined.
    const call = ProductQuestionsApi.upVoteAnswerById(id).then((result) => {
      customerQuestionsHeartPressEvent();
      return result;
    });
    return rememberAction(call, id, 'upVote', tools);
  },
  ONCE,
);

export const flagProductQuestionAnswer = operation(
  'flagProductQuestionAnswer',
  async ({ payload: id, onSuccess, onError }: Request<number>, tools) => {
    const call = ProductQuestionsApi.flagProductQuestionAnswer(id);
    const result = await rememberAction(call, id, 'flag', tools);
    // A service failure arrives as `result.error`, so it is checked here rather than caught. The
    // result is returned even if the callbacks are skipped.
    if (!tools.hasLeft()) notify(result.error ? onError : onSuccess);
    return result;
  },
  ONCE,
);

/**
 * Sends a text that an editor checks before publication. `onError` gets the reason for a failure.
 */
const submission = <Text extends object>(
  type: string,
  send: (text: Text) => Promise<ServiceResult>,
  errorEvent: (message: string) => void,
) =>
  operation(
    type,
    async ({ payload, onSuccess, onError }: Request<Text, [], [reason: string]>, { hasLeft }) => {
      const result = await submitOnce(payload, () => send(payload));
      const { error } = result;
      // Comes before the `hasLeft` check, so a failure is reported as an event even when the
      // callbacks are skipped.
      if (error) errorEvent(error.messageFromData);
      // Skip the callbacks if another customer has signed in.
      if (hasLeft()) return result;
      if (error) notify(onError, reasonOf(error));
      else notify(onSuccess);
      return result;
    },
    ONCE,
  );

export const submitProductQuestion = submission<NewQuestion>(
  'submitProductQuestion',
  ProductQuestionsApi.submitProductQuestion,
  customerQuestionsSubmitQuestionErrorEvent,
);

export const submitAnswerToQuestion = submission<NewAnswer>(
  'submitAnswerToQuestion',
  ProductQuestionsApi.submitAnswerToQuestion,
  customerQuestionsSubmitReplyErrorEvent,
);

/**
 * Shares its error event with answers; questions have their own.
 */
export const submitAnswerReply = submission<NewReply>(
  'submitAnswerReply',
  ProductQuestionsApi.submitAnswerReply,
  customerQuestionsSubmitReplyErrorEvent,
);
