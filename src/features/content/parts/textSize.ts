import { ContentModuleStyles } from './ContentModuleStyles';

/** Font sizes by the step that an editor chooses. */
const SIZES: Partial<Record<number, number>> = { 1: 22, 2: 28, 3: 32, 4: 38, 5: 42, 6: 48 };

/** The size of a headline; a step that doesn't exist gives the usual one. */
export function headlineSize(step: string | number): { fontSize: number; lineHeight: number } {
  const { fontSize, lineHeight } = ContentModuleStyles.headline;
  const size = SIZES[Number(step)];
  return size ? { fontSize: size, lineHeight: size + 2 * Number(step) } : { fontSize, lineHeight };
}
