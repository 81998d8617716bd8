/*
 * Shows the first answer of a question at all times and keeps the others in an expandable box. The
 * box owns the open state and passes it to the toggle, which hides itself when there is nothing
 * more to show.
 */
import { ExpandableBox } from '@/ui/controls/ExpandableBox';
import type { QuestionsModel } from '../models';
import { AdditionalAnswersToggle } from './AdditionalAnswersToggle';
import { AnswerRow } from './AnswerRow';

export interface ProductQuestionProps {
  question: QuestionsModel;
  productId: string;
  /** Whether to show all answers from the start. */
  initialIsOpen?: boolean;
}

/** The first answer, with a button to show the others. */
export function ProductQuestionsAnswerBlock({
  question: { id, answerCount, answers },
  productId,
  initialIsOpen,
}: ProductQuestionProps) {
  const [first, ...others] = answers;
  // Covers both an empty list and a first answer without text. In the second case the other
  // answers are hidden too, even if they have text.
  if (!first?.text) return null;
  // The ids that every row passes on to its action buttons.
  const place = { productId, questionId: id };
  // The number in the toggle comes from `answerCount`, while the rows come from `answers`, so the
  // two agree only if the question carries all its answers.
  return (
    <>
      <AnswerRow {...place} answer={first} />
      <ExpandableBox
        initialIsOpen={initialIsOpen}
        renderBodyComponent={() =>
          others.map((answer) => <AnswerRow {...place} answer={answer} key={answer.id} />)
        }
        renderToggleComponent={(close, open, isOpen) => (
          <AdditionalAnswersToggle
            answerCount={answerCount}
            isOpen={isOpen}
            onToggle={isOpen ? close : open}
          />
        )}
      />
    </>
  );
}
