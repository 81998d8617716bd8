import type { AnswersModel, UserModel } from './models';

/** The text of the last answer marked as best, or else of the first answer. */
export const selectBestAnswer = (answers: AnswersModel[]): string | undefined =>
  answers.findLast(({ bestAnswer }) => bestAnswer)?.text || answers[0]?.text;

/** Finds an answer or reply by its id, at any depth. */
export function findAnswer(answers: AnswersModel[], id: number): AnswersModel | undefined {
  for (const answer of answers) {
    const found = answer.id === id ? answer : findAnswer(answer.replies, id);
    if (found) return found;
  }
  return undefined;
}

/** The displayed name of an author. */
export function selectDisplayName({ nickName, firstName, lastName }: UserModel): string {
  if (nickName?.trim()) return nickName;
  const initial = lastName?.trim() && `${lastName.trim().charAt(0).toUpperCase()}.`;
  return [firstName?.trim(), initial].filter(Boolean).join(' ') || 'Anonymous';
}
