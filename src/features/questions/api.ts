import { AS_SENT, answerOf, mobileApi, modelOf } from '@/api/http/service';
import { API_PATHS } from '@/api/paths';
import { ProductQuestionsModel, ProductQuestionsSearchModel, QuestionsModel } from './models';

export interface QuestionsPage {
  /** The product's. */
  id: string;
  limit: number;
  offset: number;
  sort: string;
}

export interface QuestionSearch {
  /** The product's. */
  id: string;
  text: string;
}

/** Who is named as the author. */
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

export interface NewAnswer extends NewQuestion {
  questionId: number;
}

export interface NewReply {
  answerId: number;
  /** The reply that is replied to; null when it is the answer itself. */
  parentReplyId: number | null;
  text: string;
  user: Author;
}

export const ProductQuestionsApi = {
  getProductQuestions: ({ id, limit, offset, sort }: QuestionsPage) =>
    modelOf(
      mobileApi.get(API_PATHS.productQuestions(id), { limit, offset, sort }),
      ProductQuestionsModel,
      AS_SENT,
    ),
  getProductQuestionsSearchResults: ({ id, text }: QuestionSearch) =>
    modelOf(
      mobileApi.get(API_PATHS.productQuestionsSearch(id), { text, ugcType: 'question' }),
      ProductQuestionsSearchModel,
      AS_SENT,
    ),
  getProductQuestionById: (id: number) =>
    modelOf(mobileApi.get(API_PATHS.productQuestionById(id)), QuestionsModel, AS_SENT),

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
