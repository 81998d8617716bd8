/*
 * Wraps the HTTP calls for product questions: loading pages, searching, posting questions, answers
 * and replies, voting and flagging. The loading calls go through `read`, which builds a typed
 * model from the response and treats a missing body as an error. The sending calls go through
 * `answerOf` without a model. Ids choose the path through `API_PATHS`, and what remains is sent as
 * query parameters or as the body.
 */
import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { UIMessages } from '@/core/constants/messages';
import { HttpErrorResponseModel, type ServiceResult } from '@/core/errors/requestError';
import type { Build } from '@/core/records/record';
import { ProductQuestionsModel, ProductQuestionsSearchModel, QuestionsModel } from './models';

export interface QuestionsPage {
  /** The id of the product. */
  id: string;
  limit: number;
  offset: number;
  sort: string;
}

export interface QuestionSearch {
  /** The id of the product. */
  id: string;
  text: string;
}

/** The author's details. */
export interface Author {
  firstName: string;
  lastName: string;
  emailAddress: string;
  nickName: string;
  externalId: null;
}

export interface NewQuestion {
  productId: string;
  text: string;
  user: Author;
}

/**
 * Inherits `productId`, because the path for an answer needs both the product and the question.
 */
export interface NewAnswer extends NewQuestion {
  questionId: number;
}

/**
 * Has no `productId` or `questionId`, since `answerId` alone selects the path.
 */
export interface NewReply {
  answerId: number;
  /** The reply that this one responds to; null if it responds to the answer itself. */
  parentReplyId: number | null;
  text: string;
  user: Author;
}

/** Loads data for a page. An empty response counts as a failure. */
async function read<T>(model: Build<T>, path: string, params?: object): Promise<ServiceResult<T>> {
  // Spreading undefined gives an empty object, so calls without parameters, such as loading one
  // question by id, need no special case.
  const result = await modelOf(mobileApi.get(path, { ...params }), model, AS_SENT);
  // A result with data or with its own error passes through unchanged, so a specific server error
  // isn't replaced by the generic one below.
  if (result.data || result.error) return result;
  return { ...result, error: HttpErrorResponseModel({ message: UIMessages.GENERIC_ERROR }) };
}

export const ProductQuestionsApi = {
  // Takes `id` out of the argument, so the query only holds the rest: `{ id: 'P1', limit: 10,
  // offset: 20, sort }` asks the path of P1 with `limit`, `offset` and `sort`.
  getProductQuestions: ({ id, ...page }: QuestionsPage) =>
    read(ProductQuestionsModel, API_PATHS.productQuestions(id), page),
  getProductQuestionsSearchResults: ({ id, text }: QuestionSearch) =>
    read(ProductQuestionsSearchModel, API_PATHS.productQuestionsSearch(id), {
      text,
      ugcType: 'question',
    }),
  getProductQuestionById: (id: number) => read(QuestionsModel, API_PATHS.productQuestionById(id)),

  // The whole object is the body, so `productId` is sent both in the path and in the body. The
  // same goes for the ids in the two calls below.
  submitProductQuestion: (question: NewQuestion) =>
    answerOf(mobileApi.post(API_PATHS.submitProductQuestion(question.productId), question)),
  submitAnswerToQuestion: (answer: NewAnswer) =>
    answerOf(
      mobileApi.post(API_PATHS.submitAnswerToQuestion(answer.productId, answer.questionId), answer),
    ),
  submitAnswerReply: (reply: NewReply) =>
    answerOf(mobileApi.post(API_PATHS.submitAnswerReply(reply.answerId), reply)),

  upVoteQuestionById: (id: number) => answerOf(mobileApi.post(API_PATHS.upVoteQuestion(id))),
  upVoteAnswerById: (id: number) => answerOf(mobileApi.post(API_PATHS.upVoteAnswer(id))),
  flagProductQuestionAnswer: (id: number) => answerOf(mobileApi.post(API_PATHS.flagAnswer(id))),
};
