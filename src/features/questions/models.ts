import {
  list,
  nested,
  nullable,
  number,
  type RecordOf,
  type RecordType,
  record,
  text,
} from '@/core/records/record';

export const UserModel = record({
  nickName: nullable(text),
  firstName: nullable(text),
  lastName: nullable(text),
});
export type UserModel = RecordOf<typeof UserModel>;

const answerFields = {
  id: 0,
  dateCreated: '',
  text: '',
  upVotes: 0,
  isStaff: false,
  /** Set if the author has bought the product. */
  purchaseDate: '',
  user: nested(UserModel),
  bestAnswer: false,
  /** For a reply: the id of the answer that it belongs to. */
  parentAnswerId: nullable(number),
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
  text: '',
  upVotes: 0,
  answerCount: 0,
  answers: list(AnswersModel),
  user: nested(UserModel),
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

/** A question in the search results. */
const FoundQuestionModel = record({ id: 0, text: '', answerCount: 0 });
export type FoundQuestionModel = RecordOf<typeof FoundQuestionModel>;

export const ProductQuestionsSearchModel = record({
  results: list(FoundQuestionModel),
  offset: 0,
  limit: 0,
  total: 0,
});
export type ProductQuestionsSearchModel = RecordOf<typeof ProductQuestionsSearchModel>;
