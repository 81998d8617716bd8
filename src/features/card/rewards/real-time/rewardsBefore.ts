import { TOTAL_POINTS_FOR_REWARD } from '../../accounts/selectors';

/** With higher goals, the marks would be too close together. */
const LAST_MARKED_GOAL = 12_500;

/** The positions of the rewards before the goal, as fractions of the bar. */
export function rewardsBefore(goal: number): number[] {
  if (goal > LAST_MARKED_GOAL) return [];
  const count = Math.ceil(goal / TOTAL_POINTS_FOR_REWARD) - 1;
  return Array.from({ length: count }, (_, i) => ((i + 1) * TOTAL_POINTS_FOR_REWARD) / goal);
}
