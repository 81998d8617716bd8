import type { AnswersModel, UserModel } from './models';

/** What stands for all answers: the last one marked as the best, or else the first. */
export const selectBestAnswer = (answers: AnswersModel[]): string | undefined =>
  answers.findLast(({ bestAnswer }) => bestAnswer)?.text || answers[0]?.text;

/** The answer or reply with this id, however deep it stands. */
export function findAnswer(answers: AnswersModel[], id: number): AnswersModel | undefined {
  for (const answer of answers) {
    const found = answer.id === id ? answer : findAnswer(answer.replies, id);
    if (found) return found;
  }
  return undefined;
}

/** The name that an author goes by. */
export function selectDisplayName({ nickName, firstName, lastName }: UserModel): string {
  if (nickName?.trim()) return nickName;
  const initial = lastName?.trim() && `${lastName.trim().charAt(0).toUpperCase()}.`;
  return [firstName?.trim(), initial].filter(Boolean).join(' ') || 'Anonymous';
}
