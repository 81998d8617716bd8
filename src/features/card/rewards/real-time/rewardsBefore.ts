import { TOTAL_POINTS_FOR_REWARD } from '../../accounts/selectors';

/** Beyond it the marks of the rewards on the way would stand too close. */
const LAST_MARKED_GOAL = 12_500;

/** The rewards on the way to the goal, each as the share of the bar where it stands. */
export function rewardsBefore(goal: number): number[] {
  if (goal > LAST_MARKED_GOAL) return [];
  const count = Math.ceil(goal / TOTAL_POINTS_FOR_REWARD) - 1;
  return Array.from({ length: count }, (_, i) => ((i + 1) * TOTAL_POINTS_FOR_REWARD) / goal);
}
