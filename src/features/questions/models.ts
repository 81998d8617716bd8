import {
  list,
  nested,
  nullable,
  type RecordOf,
  type RecordType,
  record,
} from '@/core/records/record';
import { SyndicationReviewModel } from '@/features/reviews/models';

export const UserModel = record({
  nickName: nullable(String),
  firstName: nullable(String),
  lastName: nullable(String),
  emailAddress: nullable(String),
  externalId: nullable(String),
});
export type UserModel = RecordOf<typeof UserModel>;

export const CatalogItemModel = record({ sku: '', title: '', url: '' });
export type CatalogItemModel = RecordOf<typeof CatalogItemModel>;

const answerFields = {
  id: 0,
  dateCreated: '',
  reviewedDate: '',
  text: '',
  csFlag: false,
  inappropriateFlag: false,
  reviewedFlag: false,
  upVotes: 0,
  isStaff: false,
  purchaseDate: '',
  itemQuestionId: 0,
  catalogItems: list(CatalogItemModel),
  replyCount: 0,
  user: nested(UserModel),
  bestAnswer: false,
  tags: list<unknown>(),
  syndication: nested(SyndicationReviewModel),
  parentAnswerId: nullable<number>(),
};
const AnswerFields = record(answerFields);

/** An answer, or a reply to one. */
export interface AnswersModel extends RecordOf<typeof AnswerFields> {
  replies: AnswersModel[];
}
export const AnswersModel: RecordType<AnswersModel> = record({
  ...answerFields,
  replies: list((reply): AnswersModel => AnswersModel(reply)),
});

export const QuestionsModel = record({
  id: 0,
  dateCreated: '',
  approvedDate: '',
  text: '',
  csFlag: false,
  irrelevantFlag: false,
  unansweredAlert: false,
  reviewedFlag: false,
  flagForExpert: false,
  upVotes: 0,
  isStaff: false,
  isCategoryQuestion: false,
  answerCount: 0,
  answers: list(AnswersModel),
  user: nested(UserModel),
  catalogItems: list(CatalogItemModel),
  tags: list<unknown>(),
  syndication: nested(SyndicationReviewModel),
});
export type QuestionsModel = RecordOf<typeof QuestionsModel>;

/** One page of a product's questions. */
export const ProductQuestionsModel = record({
  questions: list(QuestionsModel),
  offset: 0,
  limit: 0,
  sort: '',
  total: 0,
});
export type ProductQuestionsModel = RecordOf<typeof ProductQuestionsModel>;

/** A question as a search finds it. */
const FoundQuestionModel = record({ id: 0, text: '', answerCount: 0 });
export type FoundQuestionModel = RecordOf<typeof FoundQuestionModel>;

export const ProductQuestionsSearchModel = record({
  results: list(FoundQuestionModel),
  offset: 0,
  limit: 0,
  total: 0,
});
export type ProductQuestionsSearchModel = RecordOf<typeof ProductQuestionsSearchModel>;
