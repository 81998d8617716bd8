import { ContentModuleStyles } from './ContentModuleStyles';

/** The font sizes that can be chosen in the content service. */
const SIZES: Partial<Record<number, number>> = { 1: 22, 2: 28, 3: 32, 4: 38, 5: 42, 6: 48 };

/** Returns the font size for a headline, or the default one if `step` is invalid. */
export function headlineSize(step: string | number): { fontSize: number; lineHeight: number } {
  const { fontSize, lineHeight } = ContentModuleStyles.headline;
  const size = SIZES[Number(step)];
  return size ? { fontSize: size, lineHeight: size + 2 * Number(step) } : { fontSize, lineHeight };
}
